export const texts = {
  smallVideo: "微课视频",
  lessonDetail: "微课详情",
};
