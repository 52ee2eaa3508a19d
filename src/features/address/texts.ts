export const texts = {
  address: "收货地址",
  addressEdit: "编辑收货地址",
};
