export const texts = {
  appointment: "一对一约课",
  appointment_detail: "预约详情",
};
