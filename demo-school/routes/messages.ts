import {
  forLearners,
  get,
  insert,
  jsonList,
  ownedBy,
  paged,
  post,
  refuse,
  signedIn,
  text,
} from "../router.ts";

export const messageRoutes = forLearners([
  post("api/app/message/classifyMessage", (call) => {
    const own = ownedBy(signedIn(call), call.data.messages);
    return [...new Set(own.map((message) => message.message_classify))].map((message_classify) => {
      const messages = own.filter((message) => message.message_classify === message_classify);
      const latest = messages.reduce((left, right) =>
        right.created_at > left.created_at ? right : left,
      );
      return {
        message_classify,
        not_read: messages.filter((message) => !message.read_at).length,
        content: latest.content,
      };
    });
  }),

  post("api/app/message/getMessage", (call) => {
    const messages = ownedBy(signedIn(call), call.data.messages)
      .filter((message) => message.message_classify === text(call.body.message_classify))
      .sort((left, right) => right.created_at - left.created_at);
    return paged(messages, call.body);
  }),

  post("api/app/message/mark/read", (call) => {
    for (const message of ownedBy(signedIn(call), call.data.messages)) message.read_at ||= call.now;
  }),

  get("api/app/my-feedback", (call) => {
    return paged(ownedBy(signedIn(call), call.data.feedbacks).reverse(), call.query);
  }),

  post("api/app/feedback", (call) => {
    const { data, body, now } = call;
    const content = text(body.content);
    const content_images = jsonList(body.content_images).map(String);
    if (!content && !content_images.length) refuse("请输入您的问题或反馈");
    insert(data.feedbacks, {
      learner_id: signedIn(call).id,
      content,
      content_images,
      created_at: now,
      reply: "",
    });
  }),
]);
