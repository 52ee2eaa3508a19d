export const texts = {
  communicateRecord: "沟通记录",
};
