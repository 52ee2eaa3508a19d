export const texts = {
  test: "测试",
  count: "{{count}}test",
  miniProgram: "小程序入口",
};
