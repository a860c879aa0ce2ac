// The numbers that scripts share with the client, its behaviour graphs and its skill data: none may be
// renumbered.
#pragma once

namespace gSkillID {

// The players' skills share one numbering without duplicates, from 1 to 69 with 25 left out. The
// enum is unnamed and converts to int, which is what the hit functions take as their skill.
enum : int {
  // Negative, so it meets neither a player's number nor a monster's: both begin at 1.
  Invalid = -1,

  // every profession
  MeleeAttacking = 12,
  Reborn = 13,
  Dash = 28,
  Dodge = 29,

  // TieDan with the broadsword
  PoShuiZhan = 1,
  ShuangXuanZhan = 2,
  ShuangXuanZhan_Ta = 3,
  ShuangXuanZhan_Ti = 4,
  JuFengZhan_1 = 5,
  JuFengZhan_2 = 6,
  XuLiZhan = 7,
  FengLunZhan = 8,
  TieQuan_1 = 9,
  HuiXinYiYue = 10,
  JuQiZhan = 11,
  // TieQuan_1 is 9, and one more than that is HuiXinYiYue. Code that goes from one to the next has
  // to use the names, not add one.
  TieQuan_2 = 26,
  TieQuan_3 = 27,

  // used by no move set
  LiZhuaKuangWu = 14,

  // XuanYuanHuang with the dagger
  LueKongTui = 15,
  MiaoMiaoZhua_1 = 16,
  MiaoMiaoZhua_2 = 17,
  MiaoMiaoZhua_3 = 18,
  WuMiaoSha = 19,
  MiaoMiaoXuanFeng = 20,
  LiuXingSanChongTi_1 = 21,
  LiuXingSanChongTi_2 = 22,
  LiuXingSanChongTi_3 = 23,
  FengWuHuiTan = 24,

  // SuRuoQin
  LongPoDan = 30,
  LongJuanLanDan_1 = 31,
  LongJuanLanDan_2 = 32,
  LongJuanLanDan_3 = 33,
  BaoYuLongYanDan = 34,

  // SuRuoQin, second script
  GeLinQiangJi = 35,
  GeLinHuoShe_1 = 36,
  GeLinHuoShe_2 = 37,
  GeLinHuoShe_3 = 38,
  PaoHuoZhiYuan = 39,
  // The run breaks here: _1 to _3 are 36 to 38, and _4 to _6 are 61 to 63. One more than
  // GeLinHuoShe_3 is PaoHuoZhiYuan, and a range test from _1 to _6 would also take in everything
  // from 39 to 60.
  GeLinHuoShe_4 = 61,
  GeLinHuoShe_5 = 62,
  GeLinHuoShe_6 = 63,

  // TieDan with the hammer
  Skill01_1 = 40,
  Skill01_2 = 41,
  Skill01_3 = 42,
  ZhoneJie01 = 43,
  Skill02_1 = 44,
  Skill02_2 = 45,
  Skill02_3 = 46,
  Skill02_4 = 47,
  Skill02_5 = 48,
  ZhoneJie02 = 49,

  // XuanYuanHuang with the loop
  XYH_Skill01_1 = 50,
  XYH_Skill01_2 = 51,
  XYH_Skill01_3 = 52,
  XYH_Skill01_4 = 53,
  XYH_ZhoneJie01 = 54,
  XYH_Skill02_1 = 55,
  XYH_Skill02_2 = 56,
  XYH_Skill02_3 = 57,
  XYH_Skill02_4 = 58,
  XYH_Skill02_5 = 59,
  XYH_ZhoneJie02 = 60,

  // SuRuoQin, first script
  JiQiangSiChongZou = 64,
  LanDun = 65,
  DiTuPao = 66,
  XingSuo = 67,
  ReQingGuanZhao = 68,
  DianGun = 69,
};

// Monster families, each numbered from 1: a number means something only within its family.
enum : int {
  WuXiangJuLing_YunShiChongJi = 1,
  WuXiangJuLing_ManNiuChongJi = 2,
  WuXiangJuLing_ChuiChuiShengFeng = 3,
  WuXiangJuLing_ShanBengDiLie = 4,
};
// Begins at 1 again, so WuXiangJinGang_SanLianZhan equals both WuXiangJuLing_YunShiChongJi and
// PoShuiZhan. As plain ints they can't be told apart, so whoever passes one on has to know whose
// it is.
enum : int {
  WuXiangJinGang_SanLianZhan = 1,
  WuXiangJinGang_ShuPiZhan = 2,
  WuXiangJinGang_WuJinZhanYi = 3,
  WuXiangJinGang_HengPiZhan = 4,
  WuXiangJinGang_FuKongZhan = 5,
};
enum : int {
  WuXiangZhongLing_YanBaoShu = 1,
  WuXiangZhongLing_HuoYanZhiYU = 2,
  WuXiangZhongLing_ShanXian = 3,
  WuXiangZhongLing_FaLiHuDun = 4,
  WuXiangZhongLing_LongZhiTuXi = 5,
  WuXiangZhongLing_HuoQiuShu = 6,
};
enum : int {
  CrazedCowRandomHit = 1,
  CrazedCowDashHit1 = 2,
  // Sits in the middle of the CrazedCowDashHit numbers, which are 2, 4 and 5. A range test from 2
  // to 5 would include it.
  GuangMoNiuShen_JiaoCi = 3,
  CrazedCowDashHit2 = 4,
  CrazedCowDashHit3 = 5,
  NiuShenPaoXiao = 6,
  NiuQiChongTian = 7,
};
enum : int {
  LiuFangDaoKe_YingYongDaJi = 1,
  LiuFangDaoKe_PoKongYiJi = 2,
  LiuFangDaoKe_KaiTianPiDi = 3,
  LiuFangDaoKe_DaoXiaLiuRen = 4,
  LiuFangDaoKe_RenWuWuZong = 5,
};
// Families differ in size: six here, four for WuXiangJuLing. A loop over a family's skills needs
// that family's own bound.
enum : int {
  WuXiangZhongQing_TuXi = 1,
  WuXiangZhongQing_KongQie = 2,
  WuXiangZhongQing_YingDun = 3,
  WuXiangZhongQing_FeiRen = 4,
  WuXiangZhongQing_GeHou = 5,
  WuXiangZhongQing_YingFenShen = 6,
};
enum : int {
  JiQiaoBingYong_HuiHuiYiXiu = 1,
  JiQiaoBingYong_ZhenDiYanJi = 2,
  JiQiaoBingYong_HeLiChongZhuang = 3,
  JiQiaoBingYong_WuQingJianTa = 4,
  JiQiaoBingYong_FenLiYiZhi = 5,
};
enum : int {
  JingPoTian_SanBoBingJun = 1,
  JingPoTian_BingDuGeLi = 2,
  JingPoTian_YingJiChangKong = 3,
  JingPoTian_ChongQunTuXi = 4,
  JingPoTian_JuFengChongJi = 5,
};
enum : int {
  NaoFanTian_TianJiBian = 1,
  NaoFanTian_QuanMianDaJi = 2,
  NaoFanTian_JiQingKuangBiao = 3,
  NaoFanTian_GuangNengPao = 4,
  NaoFanTian_JingZhunDaJi = 5,
};
enum : int {
  HuangGuWuSheng_TianGangZhen = 1,
  HuangGuWuSheng_HengDaoLiMa = 2,
  HuangGuWuSheng_XiongBaTianXia = 3,
  HuangGuWuSheng_YiDaoDuanKong = 4,
  HuangGuWuSheng_ChongYunDao = 5,
  HuangGuWuSheng_BingJie = 6,
};
enum : int {
  LiaoHuoZhu_FeiLaiHengZhu = 1,
  LiaoHuoZhu_LiaoYaXuanFeng = 2,
  LiaoHuoZhu_ShuangGuanQiXia = 3,
  LiaoHuoZhu_TianPengQiDan = 4,
  LiaoHuoZhu_XianTingXinBu = 5,
};
enum : int {
  KuGuYongShi_GuRouXiangLian = 1,
  KuGuYongShi_ShouDaoQinLai = 2,
  KuGuYongShi_KuGuTieQuan = 3,
};
enum : int {
  LouChengXiang_LongJuanFeng = 1,
  LouChengXiang_SiWangDiaoLing = 2,
  LouChengXiang_JiShiQi = 3,
};
enum : int {
  ShiHaiWei_TongQiangTieBi = 1,
  ShiHaiWei_DunJiTuCi = 2,
  ShiHaiWei_DunPaiYueJi = 3,
};
enum : int {
  HuanHunFeiJiang_LiuXingFeiChui = 1,
  HuanHunFeiJiang_WuYingQiangFa = 2,
  HuanHunFeiJiang_JiaoLongChuHai = 3,
};
enum : int {
  ShaDaoFuShou_XuanFengFu = 1,
  ShaDaoFuShou_KaiShanFu = 2,
  ShaDaoFuShou_YaoJinFu = 3,
};
enum : int {
  ShaXi_AnDuChenCang = 1,
  ShaXi_RouDanZhanChe = 2,
  ShaXi_ShenLongBaiWei = 3,
};
// GuangMoNiuShen_JiaoCi doesn't belong here in spite of its prefix: it is 3 among the CrazedCow
// numbers, the same value as GuangMoYeZhu_FeiTianYeZhu.
enum : int {
  GuangMoYeZhu_KuangYeZhuangJi = 1,
  GuangMoYeZhu_GangYaTiaoCi = 2,
  GuangMoYeZhu_FeiTianYeZhu = 3,
};
enum : int {
  LongDanBaiFuZhang_HongTianPao = 1,
  LongDanBaiFuZhang_SanXiangPao = 2,
  LongDanBaiFuZhang_TianLeiGunGun = 3,
};
enum : int {
  LiuFangQuanShi_QianLongZuan = 1,
  LiuFangQuanShi_MiZongQuan = 2,
  LiuFangQuanShi_TianXuanDiZhuan = 3,
};
enum : int {
  LiuFangShenJiang_LiBaShanXi = 1,
  LiuFangShenJiang_HengSaoQianJun = 2,
  LiuFangShenJiang_HengChongZhiZhuang = 3,
};

}  // namespace gSkillID

// The animation that a knock-back plays.
enum gKnockBackActionType {
  // Numbered by place from 0, so KnockBack_Roll is 4 and KnockBack_Dizziness 8. DoKnockBack and
  // PlayKnockBackAction write the number to the graph's SelectKnockBack, so an insertion in the
  // middle would shift what the later kinds select.
  KnockBack_Left,
  KnockBack_Right,
  KnockBack_Center,
  KnockBack_Flying,
  KnockBack_Roll,
  KnockBack_UpLow,
  KnockBack_UpHigh,
  KnockBack_BlowRoll,
  KnockBack_Dizziness,
};

// Where a knock-back drives its target. A hit without a rule follows the attacker's facing.
enum gKnockBackDirType { Attacker_Dir, AttackerToTarget_Dir, TargetToAttacker_Dir };

// DoKnockDown writes these to SelectKnockDown as 0, 1 and 2, so their order counts. KnockDown_Down
// is 0 and still a knock-down: the hit code asks whether a kind is set, not whether it is nonzero.
enum gKnockDownActionType { KnockDown_Down, KnockDown_Blowup_Low, KnockDown_Blowup_High };

constexpr float gAButtonSkillResetTime =
    1;  // the A button's chain stays open that much longer than its skill
constexpr int gSkillGuideMaxLvl = 10;
