/*
 * Asks the server for group-buy offers, groups and members, and turns each reply into the beans of
 * `groupBeans`, so callers work with typed fields. Nothing is kept here, and a request that fails
 * rejects the caller's promise.
 */
import { type Id, listOf, pageOf, plainToClass, recordOf } from "../../core/beans";
import { Http } from "../../core/http/Http";
import { path } from "../../core/http/path";
import {
  GroupDetailBean,
  type GroupKind,
  GroupMemberBean,
  GroupOfferBean,
  LikedOffersBean,
  MyGroupsBean,
  OpenGroupBean,
} from "./groupBeans";

export const GroupApi = {
  groupList: async (type: GroupKind, page: number) =>
    pageOf(GroupOfferBean, await Http.get("api/app/spell/group", { type, page })),

  /** How many groups the learner has. */
  myGroup: async () => plainToClass(MyGroupsBean, await Http.get("api/app/my/spell/group")),

  // One reply holds both lists, `book` and `course`.
  groupLikeList: async () =>
    plainToClass(LikedOffersBean, await Http.get("api/app/mysqlSpell/also/like")),

  // The id asked for goes to `recordOf` along with the reply, under the bean's own field name.
  groupDetail: async (groupId: Id) =>
    recordOf(GroupDetailBean, await Http.get(path`api/app/spell/group/detail/${groupId}`), {
      group_id: groupId,
    }),

  groupUserList: async (groupId: Id) =>
    listOf(GroupMemberBean, await Http.get(path`api/app/spell/group/users/${groupId}`)),

  /** The groups of an offer that a learner may join. */
  spellGroupJoin: async (spellId: Id) =>
    listOf(OpenGroupBean, await Http.get(path`api/app/spellGroup/${spellId}`)),
};
