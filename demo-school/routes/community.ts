/*
 * Runs the community: circles and classes are the groups that hold posts, and posts gather
 * comments, likes and collections. A listing passes through choose, which filters and sorts, and
 * then through postPage or participation, which cut out a page before they build the costly cards.
 * A group id alone tells a circle from a class, and that decides which access rule holds. Writing
 * a post or a comment also stores an answer dated 20 seconds ahead, which commentsOf hides until
 * its time has come.
 */
import { flag } from "../cards.ts";
import type { Circle, Plate, Post, PostComment } from "../data/community.ts";
import { ownClass } from "../ownCourses.ts";
import {
  type Call,
  del,
  find,
  get,
  insert,
  int,
  ownedBy,
  paged,
  post,
  put,
  refuse,
  signedIn,
  text,
} from "../router.ts";

const CLASS = 1;
const COMMUNITY = 2;
const STUDENT = 1;

/** Who has written something; learners who have left the school have no name any more. */
function author({ data }: Call, id: number) {
  // Staff are looked up before learners, so an id found in both tables shows the staff member.
  // Whoever is in neither still counts as a student.
  const { nickname = "已注销用户", avatar = "" } = data.staff[id] ?? data.learners[id] ?? {};
  return { user_id: id, user_type: data.staff[id]?.user_type ?? STUDENT, nickname, avatar };
}

function commentCard(call: Call, comment: PostComment) {
  // A reply_id of 0, or one whose comment has been deleted, finds nothing here, and `reply` is
  // then left undefined.
  const answered = call.data.postComments[comment.reply_id];
  const { nickname: username, ...writer } = author(call, comment.user_id);
  return {
    ...comment,
    ...writer,
    username,
    reply: answered && {
      id: answered.id,
      user_id: answered.user_id,
      username: author(call, answered.user_id).nickname,
    },
  };
}

/**
 * The time test keeps back the answers that answerLater dates ahead; without it they would show at
 * once. Both the comment count and the heat of a post build on this list, so a hidden answer does
 * not count there either.
 */
const commentsOf = (call: Call, postId: number) =>
  Object.values(call.data.postComments)
    .filter(({ post_id, created_at }) => post_id === postId && created_at <= call.now)
    .map((comment) => commentCard(call, comment));

/** A circle, or the class that has one of its own. */
const groupName = ({ data }: Call, id: number): string =>
  data.circles[id]?.name ?? data.classes[id]?.name ?? "";

/**
 * An id in both tables would count as a class here but take the circle's name in groupName, so ids
 * of circles and classes must not overlap.
 */
const isOfClass = ({ data }: Call, groupId: number) => groupId in data.classes;

/**
 * Works without a signed-in learner: is_liked is then off and is_collected null. is_collected is
 * not a flag but the id of the learner's collection, which the route that ends a collection needs.
 * Resource ids are made up from the post and the position, so the third resource of post 12 gets
 * 1202; they stay unique up to 100 resources a post.
 */
function postCard(call: Call, item: Post) {
  const { data, learner } = call;
  const { id, group_id, plate_id, liker_ids, resources, resource_type, is_top, is_fine } = item;
  const plate = data.plates[plate_id] ?? null;
  const comments = commentsOf(call, id);
  const collections = Object.values(data.collections).filter(({ post_id }) => post_id === id);
  return {
    ...{ id, group_id, plate_id, plate, title: item.title, content: item.content },
    ...author(call, item.user_id),
    group_name: groupName(call, group_id),
    group_type: isOfClass(call, group_id) ? CLASS : COMMUNITY,
    plate_name: plate?.name ?? "",
    created_at: item.created_at,
    is_top: flag(is_top),
    is_fine: flag(is_fine),
    click_num: item.click_num,
    like_num: liker_ids.length,
    comment_num: comments.length,
    collect_num: collections.length,
    is_liked: flag(learner && liker_ids.includes(learner.id)),
    liked_names: liker_ids.map((liker) => author(call, liker).nickname).join("、"),
    is_collected: collections.find(({ learner_id }) => learner_id === learner?.id)?.id ?? null,
    resources: resources.map((resource_url, index) => ({
      ...{ id: id * 100 + index, post_id: id, resource_url, type: resource_type },
    })),
    comments,
  };
}

/** The posts that a list asks for, in its order. */
function choose(call: Call, posts: Post[]) {
  const { group_type, group_id, plate_id, tab } = call.query;
  // Any group_type other than CLASS picks the posts outside classes, so one list never mixes the
  // two kinds. A group_id or plate_id of 0 does not filter.
  const ofClass = int(group_type) === CLASS;
  /** What was written within the hour comes before what many like. */
  const heat = (item: Post) =>
    (call.now - item.created_at < 3600 ? 100 : 0) +
    item.liker_ids.length * 3 +
    commentsOf(call, item.id).length * 2;
  // Pinned posts lead in either tab. Under "hot", a post half an hour old with 2 likes and 1
  // comment has a heat of 100 + 6 + 2 = 108 and passes an older one with 30 likes and 4 comments,
  // at 90 + 8 = 98. Equal heat gives 0, which falls through to the newest first.
  return posts
    .filter(
      (item) =>
        isOfClass(call, item.group_id) === ofClass &&
        (!int(group_id) || item.group_id === int(group_id)) &&
        (!int(plate_id) || item.plate_id === int(plate_id)),
    )
    .sort(
      (left, right) =>
        Number(right.is_top) - Number(left.is_top) ||
        (tab === "hot" && heat(right) - heat(left)) ||
        right.created_at - left.created_at,
    );
}

const postPage = (call: Call, posts: Post[]) => {
  // The page is cut first, so postCard, which scans all comments and collections, runs just for
  // the posts shown.
  const page = paged(posts, call.query);
  return { ...page, list: page.list.map((item) => postCard(call, item)) };
};

function circleCard(call: Call, item: Circle) {
  const { data, learner } = call;
  // `others` is a plain number added to the listed members: 3 ids and 500 others make a user_num
  // of 503. Note that is_user_add says 2, not 0, for someone who is not a member.
  const { id, name, image, member_ids, others } = item;
  return {
    ...{ id, name, image, group_type: COMMUNITY },
    is_user_add: learner && member_ids.includes(learner.id) ? 1 : 2,
    post_num: Object.values(data.posts).filter(({ group_id }) => group_id === id).length,
    user_num: member_ids.length + others,
  };
}

/** The boards of a circle, of all circles for "community", or of the classes. */
function platesOf({ data }: Call, group: string | undefined): Plate[] {
  // A known circle id wins. Otherwise "community" gives the boards that are not for classes, and
  // any other value gives the class boards.
  const circle = data.circles[group ?? ""];
  return Object.values(data.plates).filter(({ id, is_class }) =>
    circle ? circle.plate_ids.includes(id) : is_class === (group !== "community"),
  );
}

const ANSWERS = [
  "说得真好，收藏了。",
  "我也是这么想的！",
  "谢谢分享，明天就试。",
  "加油，一起上岸～",
];

/** Somebody else will have said something some seconds from now, about a post or in answer to a comment. */
function answerLater({ data, learner, now }: Call, post_id: number, reply_id = 0): void {
  // Nothing is scheduled: the row is stored at once with a later time. The number of comments
  // picks both writer and text, so they rotate: with 9 comments and 4 other learners it takes
  // others[1] and ANSWERS[1]. Without other learners the remainder is NaN and the writer falls
  // back to id 0.
  const others = Object.values(data.learners).filter(({ id }) => id !== learner?.id);
  const count = Object.keys(data.postComments).length;
  const user_id = others[count % others.length]?.id ?? 0;
  const content = ANSWERS[count % ANSWERS.length] ?? "";
  insert(data.postComments, { post_id, user_id, reply_id, content, created_at: now + 20 });
}

function join(call: Call, isIn: boolean): void {
  const { id } = signedIn(call);
  const circle = find(call.data.circles, call.params.id, "圈子");
  // Taking the learner out first makes both directions repeatable: joining twice leaves one entry,
  // and leaving a circle one is not in changes nothing.
  const others = circle.member_ids.filter((member) => member !== id);
  circle.member_ids = isIn ? [...others, id] : others;
}

/**
 * No list means that everybody may; an empty list shuts students out.
 */
const forStudents = (roles: string[] | undefined) => !roles || roles.includes("student");

export const communityRoutes = [
  get("api/app/community/plate", (call) => ({ plates: platesOf(call, call.query.group_id) })),

  get("api/app/community/group", (call) => {
    // hot=1 narrows the list to hot circles; any other value keeps them all.
    const circles = Object.values(call.data.circles).filter(
      ({ is_hot }) => is_hot || call.query.hot !== "1",
    );
    return paged(
      circles.map((item) => circleCard(call, item)),
      call.query,
    );
  }),

  get("api/app/community/group/myGroup", (call) => {
    const { id } = signedIn(call);
    const own = Object.values(call.data.circles).filter(({ member_ids }) =>
      member_ids.includes(id),
    );
    return paged(
      own.map((item) => circleCard(call, item)),
      call.query,
    );
  }),

  get("api/app/community/group/detail/:id", (call) => {
    const item = find(call.data.circles, call.params.id, "圈子");
    const { introduction, announcement } = item;
    return { ...circleCard(call, item), introduction, announcement };
  }),

  get("api/app/community/group/addGroup/:id", (call) => join(call, true)),
  get("api/app/community/group/outGroup/:id", (call) => join(call, false)),

  get("api/app/community/post", (call) => {
    // The class check uses the same group_id that choose filters by, and has to come before any
    // post is listed.
    if (int(call.query.group_type) === CLASS) ownClass(call, call.query.group_id);
    return postPage(call, choose(call, Object.values(call.data.posts)));
  }),

  get("api/app/community/myPost", (call) => {
    const { id } = signedIn(call);
    // Own posts still pass through choose, so those in classes appear only when the query asks for
    // group_type 1.
    const own = Object.values(call.data.posts).filter(({ user_id }) => user_id === id);
    return postPage(call, choose(call, own));
  }),

  // These two list posts under the ids of the learner's comments and collections.
  get("api/app/community/myParticipate", (call) => {
    const { id } = signedIn(call);
    const own = Object.values(call.data.postComments).filter(({ user_id }) => user_id === id);
    // Later entries of a Map replace earlier ones with the same key, so comments 4 and 9 on one
    // post leave 9, and the post is listed once.
    const latest = new Map(own.map((comment) => [comment.post_id, comment.id]));
    return participation(call, latest);
  }),

  get("api/app/community/collect", (call) => {
    const own = ownedBy(signedIn(call), call.data.collections);
    return participation(call, new Map(own.map(({ id, post_id }) => [post_id, id])));
  }),

  post("api/app/community/collect", (call) => {
    const learner_id = signedIn(call).id;
    const { id: post_id } = find(call.data.posts, call.body.post_id, "帖子");
    // Collecting a post again returns the id of the existing collection instead of adding a second
    // row, which would count twice in collect_num.
    const known = ownedBy(signedIn(call), call.data.collections).find(
      (collection) => collection.post_id === post_id,
    );
    return (known ?? insert(call.data.collections, { learner_id, post_id, created_at: call.now }))
      .id;
  }),

  put("api/app/community/collect/:id", (call) => {
    // The id in the path is that of the collection, not of the post; cards hand it out as
    // is_collected.
    const collection = find(call.data.collections, call.params.id, "收藏");
    if (collection.learner_id !== signedIn(call).id) refuse("只能取消自己的收藏");
    delete call.data.collections[collection.id];
  }),

  get("api/app/community/post/:id", (call) => {
    const item = find(call.data.posts, call.params.id, "帖子");
    if (isOfClass(call, item.group_id)) ownClass(call, item.group_id);
    // Counted before the card is built, so the answer already includes this view.
    item.click_num += 1;
    // The detail has another shape than the list: writer and text move into `user` and `main`, and
    // the comments are left out, as they have a route of their own.
    const { nickname: name, avatar, title, content, comments: _, ...card } = postCard(call, item);
    return { ...card, user: { avatar, name }, main: { title, content } };
  }),

  post("api/app/community/post", (call) => {
    const { data, body, now } = call;
    const user_id = signedIn(call).id;
    const group_id = int(body.group_id);
    const isClass = isOfClass(call, group_id);
    // A class asks for ownClass, a circle for membership; the lookup also refuses a group id that
    // belongs to neither.
    if (isClass) ownClass(call, group_id);
    else if (!find(data.circles, group_id, "圈子").member_ids.includes(user_id))
      refuse("加入圈子后才能发帖");
    const [title, content] = [text(body.title), text(body.content)];
    // Content is needed everywhere, a title only in circles.
    if (!content || (!isClass && !title)) refuse("请填写标题和内容");
    if (title.length > 100) refuse("标题不能超过100字");
    if (content.length > 500) refuse("内容不能超过500字");
    const plate_id = int(body.plate_id);
    // A plate_id of 0 means a post without a board, which has no posting rule to check.
    if (plate_id && !forStudents(data.plates[plate_id]?.who_can_post)) refuse("暂无发帖权限");
    const fresh = { is_top: false, is_fine: false, click_num: 0, liker_ids: [], created_at: now };
    const written = insert(data.posts, {
      ...{ group_id, plate_id, user_id, title, content, ...fresh },
      resources: Array.isArray(body.resources) ? body.resources.map(text) : [],
      resource_type: int(body.resource_type) || 1,
    });
    answerLater(call, written.id);
  }),

  post("api/app/community/post/like", (call) => {
    const { id } = signedIn(call);
    const item = find(call.data.posts, call.body.post_id, "帖子");
    // A toggle: if taking the learner out made the list shorter, the like was there and is now
    // gone. With likers 5 and 8, a call by 8 leaves 5, and the next one adds 8 again.
    const others = item.liker_ids.filter((liker) => liker !== id);
    item.liker_ids = others.length < item.liker_ids.length ? others : [...others, id];
  }),

  del("api/app/community/post/:id", (call) => {
    const { data } = call;
    const { id, user_id } = find(data.posts, call.params.id, "帖子");
    if (user_id !== signedIn(call).id) refuse("只能删除自己的帖子");
    delete data.posts[id];
    // Comments and collections point at the post by id and would be left without one.
    // Object.values hands over a separate array, so deleting from the table inside the loop skips
    // nothing.
    for (const table of [data.postComments, data.collections]) {
      for (const record of Object.values(table)) if (record.post_id === id) delete table[record.id];
    }
  }),

  get("api/app/community/comment", (call) => commentsOf(call, int(call.query.post_id))),

  post("api/app/community/comment", (call) => {
    const { data, body, now } = call;
    const user_id = signedIn(call).id;
    const { id: post_id, plate_id } = find(data.posts, body.post_id, "帖子");
    const reply_id = int(body.reply_id);
    const content = text(body.content);
    const plate = data.plates[plate_id];
    // A reply to a comment and a comment on the post follow separate lists of the board. A post
    // without a board has neither, which forStudents takes as allowed.
    const allowed = reply_id ? plate?.who_can_reply_comment : plate?.who_can_reply_post;
    if (!forStudents(allowed)) refuse("暂无评论权限");
    if (reply_id) find(data.postComments, reply_id, "评论");
    if (!content) refuse("请输入评论内容");
    const { id } = insert(data.postComments, {
      ...{ post_id, user_id, reply_id, content, created_at: now },
    });
    // The new comment's id goes along, so the later answer appears as a reply to it.
    answerLater(call, post_id, id);
    return id;
  }),

  del("api/app/community/comment/:id", (call) => {
    const comment = find(call.data.postComments, call.params.id, "评论");
    if (comment.user_id !== signedIn(call).id) refuse("只能删除自己的评论");
    // Replies to it stay in the table and are shown without the comment they answered.
    delete call.data.postComments[comment.id];
  }),
];

/** Posts under the ids of other records, the newest of these first. */
function participation(call: Call, records: Map<number, number>) {
  // Only the filters of choose matter here, since its order is replaced below by that of the
  // record ids.
  const posts = choose(
    call,
    Object.values(call.data.posts).filter(({ id }) => records.has(id)),
  );
  // If the learner's collection 31 holds post 7, the entry gets id 31 and post_id 7, and stands
  // before the one of collection 12.
  const recordOf = ({ id }: { id: number }) => records.get(id) ?? 0;
  const page = paged(
    posts.sort((left, right) => recordOf(right) - recordOf(left)),
    call.query,
  );
  return {
    ...page,
    list: page.list.map((item) => ({
      ...postCard(call, item),
      id: recordOf(item),
      post_id: item.id,
    })),
  };
}
