/*
 * Builds the settings and legal texts that the school's app reads, as one plain object with three
 * parts. `configData` fills named groups with switches, labels and picture addresses, and passes
 * the long Chinese texts at the bottom through `richText`. Picture names go through `media`, and
 * the clock serves one value only, the countdown to an exam. The groups are built anew on each
 * call, so a caller that changes one does not affect the next call.
 */
import type { Clock } from "../clock.ts";
import { media, richText } from "./media.ts";

/** Configuration groups by the names that the app asks for: records, or single texts. */
export function configData(clock: Clock) {
  // Most groups are records, and some repeat their own name inside, as `about_us.about_us` does.
  // The last entries are bare texts instead: three contracts and `class_pack_open`, which is the
  // string "1" while the other switches are numbers. `down_day` divides the seconds between today
  // and day 96 by 86400; rounding keeps it whole, at 96, even if a clock change makes one of those
  // days an hour short or long.
  const config = {
    system_webConfig: {
      web_title: "禾屿学堂",
      web_description: "学一门真本事，考一张硬证书",
      web_logo: media("logo.png"),
      web_ico: media("logo.png"),
      mobile_logo: media("logo.png"),
      mobile_login_logo: media("logo-wide.png"),
      show_brand: 0,
      login_auth_url: "",
    },
    project_common_setting: {
      switch_class_module: 1,
      switch_community_module: 1,
      switch_consult_module: 1,
      switch_coupon_module: 1,
      switch_distribute_module: 1,
      switch_ebook_module: 1,
      switch_goods_module: 1,
      switch_integral_module: 1,
      switch_oto_module: 1,
      switch_question_module: 1,
      switch_study_module: 1,
      switch_take_module: 1,
      switch_vip_module: 1,
      switch_cert_module: 1,
      class_homework_module: 1,
      switch_contract_schedule: 1,
      switch_package_course: 1,
      switch_offline_attend_mode: 1,
      switch_sch_attr_grade: 1,
      switch_sch_attr_classify: 1,
    },
    other_setting: {
      app_download_on: 0,
      h5_address: "",
      logistics_switch: 1,
      price_svg: "",
      private_domain: "",
    },
    point_info: { point_name: "积分" },
    common_setting: {
      allow_student_register: 1,
      is_send_sms: 0,
      is_cross_school_buy: 1,
      is_force_bind_wx: 0,
      vip_switch_state: 1,
      customer_service_link: media("service.html"),
      course_name: { 1: "精品课", 2: "带班课", 3: "公开课", 4: "一对一" },
      course_open: { 1: 1, 2: 1, 3: 1, 4: 0 },
    },
    course_setting: { is_cached: 1 },
    app_download: {
      h5_banner_open: 0,
      download_type: 1,
      app_name: "禾屿学堂",
      app_logo: media("logo.png"),
      app_slogan: "每天四十分钟，换一种可能",
      banner_img: media("banner-1.jpg"),
      app_qr_img: "",
      android_url: media("service.html"),
      ios_url: media("service.html"),
      landing_url: media("service.html"),
    },
    community_setting: { is_open_class_group: 1, is_open_class_plate: 1, is_open_like_plate: 1 },
    vip_setting: {
      switch_state: 1,
      not_vip_icon: media("vip-0.png"),
      treaty_state: 1,
      treaty_content: richText(MEMBERSHIP),
    },
    distribute_setting: { is_distribute: 1 },
    down_setting: {
      is_down: 1,
      before_down_name: "距初会考试",
      down_day: Math.round((clock.at(96) - clock.at(0)) / 86400),
      after_down_name: "天",
    },
    about_us: { about_us: richText(ABOUT_US) },
    practice_setting: {
      module_setting: [
        "random_practise",
        "freedom_paper",
        "package_practise",
        "special_practise",
        "point_practise",
      ].map((module_key) => ({ module_key, status: 1 })),
    },
    contact_us: { contact_us: richText(CONTACT_US) },
    bet_explain: { bet_explain: richText(DEPOSIT) },
    cancel_account_contract: richText(CANCELLATION),
    coupon_use_contract: richText(COUPON_RULES),
    class_pack_contract: richText(LESSON_PACK_RULES),
    class_pack_open: "1",
  };
  // Held apart from `config`, although `cancel_account_contract` and two other contracts are found
  // there. Moving a text from one to the other changes where callers must look for it.
  const contracts = {
    user_register_contract: richText(SERVICE_CONTRACT),
    user_protect_contract: richText(PRIVACY_CONTRACT),
  };
  // In `mpLogin` the spread of `oauth` has to come first: its `mp_switch` of 0 and its empty
  // `mp_poster` are then replaced by 1 and a picture. With the spread last, the defaults would
  // win.
  const available = {
    oauthConfig: {
      qqLogin: oauth("1101234567"),
      wxLogin: oauth("wx3f0d5c7a9b1e2d48"),
      mpLogin: {
        ...oauth("wx8a6b4c2d0e1f3957"),
        mp_switch: 1,
        mp_poster: media("mp-poster.jpg"),
      },
    },
    payConfig: { wxPay: { is_available: 1 }, aliPay: { is_available: 1 } },
    shareConfig: {
      qqShare: { is_available: 1 },
      wxShare: { is_available: 1 },
      share_template: { is_available: 1 },
    },
  };
  return { config, contracts, available };
}

/**
 * Gives each login method the same set of fields, with `mp_switch` off. As a `const` below
 * `configData` it has no value until the module has run this far, so `configData` must not be
 * called further up at the top level of this file.
 */
const oauth = (appId: string) => ({
  is_available: 1,
  appId,
  callBack: "",
  mp_switch: 0,
  mp_poster: "",
});

/**
 * Lines starting with "#" or "!" are markup for `richText`; the "!" line names a picture file. The
 * indentation after each line break is part of the string that it receives.
 */
const ABOUT_US = `# 禾屿学堂
  禾屿学堂创办于 2014 年，从杭州文三路的一间教室开始，现在有六个校区和一所线上学校。
  我们只做一件事：帮在职的普通人，用下班后的四十分钟，学一门真本事，考一张硬证书。
  ! about-us.jpg
  # 我们相信
  讲明白比讲得多重要；陪着学比催着学有用；每一次从头开始，都值得被认真对待。`;

const CONTACT_US = `# 线上服务
  客服时间：每天 9:00 至 21:00，在“我的—在线客服”里找到我们。
  客服热线：400-000-0000
  # 校区地址
  杭州滨江校区：江南大道 588 号禾屿大厦 3 楼
  成都高新校区：天府二街 368 号 A 座 6 楼
  # 商务合作
  请发送邮件至 hello@heyu.example，我们会在两个工作日内回复。`;

const DEPOSIT = `# 押金说明
  选择线下考场时需支付押金，用于为您保留座位。
  按时到场参加考试，押金将在考试结束后三个工作日内原路退回。
  考试开始前 48 小时以上取消，押金全额退回；此后取消或缺考，押金不予退还。`;

const CANCELLATION = `# 注销后会发生什么
  一、您将无法再登录本账号，也无法找回任何学习记录、证书和错题。
  二、账号内未使用的课程、优惠券、积分和会员权益将一并清除，不予退款。
  三、您的头像、昵称和手机号会被删除，已发布的评价将显示为“已注销用户”。
  # 注销前请确认
  没有进行中的订单和退款；没有未完成的提现；已下载需要保留的证书。`;

const COUPON_RULES = `# 优惠券使用规则
  一、每笔订单限用一张优惠券，不可与限时折扣同时使用。
  二、优惠券仅可抵扣对应范围的商品金额，不能抵扣运费，不找零、不兑现。
  三、订单取消或全额退款后，未过期的优惠券会退回您的账户；已过期的不再退回。
  四、通过非正常途径获得的优惠券，学校有权作废。`;

const MEMBERSHIP = `# 会员服务协议
  一、会员自付款成功起生效，权益仅供本人使用，不得转让或出借。
  二、有效期内续费同一等级，时间自动顺延；到期后权益停止，学习记录保留。
  三、会员课程在有效期内免费学习；有效期外已报名的课程，可继续学到该课程的有效期结束。
  四、会员开通后七天内未使用任何权益的，可联系客服全额退款。
  五、学校调整权益时会提前三十天公告，已开通的会员不受影响。`;

const LESSON_PACK_RULES = `# 课时包服务约定
  一、课时的可用时间以购买页面的说明为准，请及时约课。
  二、开课前六小时以上可免费改期，六小时以内取消扣除一课时。
  三、未使用的课时可按实际剩余数量申请退款，已使用部分按单课时原价计算。`;

/**
 * The refund terms here, seven days and at most 10 % progress, are stated again in `REFUND` in
 * courses.ts, so a change to one needs a change to the other.
 */
const SERVICE_CONTRACT = `# 禾屿学堂服务协议
  欢迎使用禾屿学堂。请您在注册前仔细阅读本协议，勾选同意即表示您已理解并接受全部内容。
  # 一、账号
  一个手机号只能注册一个账号。请妥善保管密码和验证码，不要把账号借给他人使用。未满十四周岁的用户，请在监护人陪同下注册。
  # 二、课程
  课程内容仅供本人学习，不得录制、转售或公开传播。各课程的有效期以购买页面说明为准。
  # 三、付款与退款
  购买后七天内且学习进度不超过 10% 的课程，可申请全额退款。直播课、线下课和课时包以各自页面的约定为准。
  # 四、服务变更
  因系统维护需要暂停服务时，我们会提前公告，并相应延长课程有效期。
  # 五、争议解决
  如有争议，双方应友好协商；协商不成的，由学校所在地人民法院处理。`;

const PRIVACY_CONTRACT = `# 禾屿学堂隐私政策
  我们只收集提供服务所必需的信息，并用清楚的语言告诉您它们的用途。
  # 一、我们收集什么
  手机号用于登录和接收上课提醒；学习记录用于保存进度；收货地址用于寄送教材；实名信息仅在申请证书和提现时使用。
  # 二、我们不做什么
  不出售您的个人信息，不在未经同意的情况下读取通讯录、相册和位置。
  # 三、您的权利
  您可以随时在“我的—个人信息”中查看、更正资料，也可以在“设置—注销账号”中删除账号。
  # 四、保存期限
  注销后我们会在十五个工作日内删除您的个人信息，法律另有规定的除外。`;
