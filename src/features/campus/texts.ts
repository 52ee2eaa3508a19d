export const texts = {
  campus: "选择校区",
};
