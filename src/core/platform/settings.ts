/**
 * Settings of the build. Their names and defaults stand in settings.json; an environment variable of the same
 * name changes one when the build is made.
 */
export const settings = {
  // The build adds the "/" that the first two addresses, and those of WeChat and QQ, must end in.

  /** The API's base address of the web build; empty means the page's own origin. */
  baseUrl: process.env.BASE_URL,
  isSaasSchool: process.env.IS_SAAS_SCHOOL === "1",
  /** The school-site directory of a web build that serves many schools. */
  siteDirectoryUrl: process.env.SITE_DIRECTORY_URL,
  /** Addresses whose links open the app, beside the app's own schemes. */
  schoolWebUrl: process.env.SCHOOL_WEB_URL,
  developmentWebUrl: process.env.DEVELOPMENT_WEB_URL,
  /** Hosts, separated by commas, to which a WeChat sign-in may be relayed. */
  relayHosts: process.env.RELAY_HOSTS,
  /** Key (32 characters) and IV (16) of the password cipher; they must equal the server's. */
  loginCipherKey: process.env.LOGIN_CIPHER_KEY,
  loginCipherIv: process.env.LOGIN_CIPHER_IV,
  wechatAuthUrl: process.env.WECHAT_AUTH_URL,
  /** The script by which a page in WeChat's browser reaches WeChat. */
  wechatScriptUrl: process.env.WECHAT_SCRIPT_URL,
  qqIdentityUrl: process.env.QQ_IDENTITY_URL,
  calendarOwnerAccount: process.env.CALENDAR_OWNER_ACCOUNT,
  classroomAppName: process.env.CLASSROOM_APP_NAME,
  /** The picture above the list of mini programs: an address, or a path of the school's server. */
  miniProgramBanner: process.env.MINI_PROGRAM_BANNER,
  /** A JSON record: what the developers' demo screens show, play and pay. */
  demoSamples: process.env.DEMO_SAMPLES,
} as const;
