export const texts = {
  appointmentRecord: "约课记录",
};
