/*
 * Calls addGroup or outGroup, and gives orFound a check that reads the group's detail and compares
 * its flag with the membership wanted.
 */
import type { Id } from "../../../core/beans";
import { orFound } from "../../../core/http/lost/lostAnswers";
import { CommunityApi } from "../../../school/community/CommunityApi";
import { IsAddGroupEnum } from "../communityVocabulary";

/** Lets the learner join a group, or leave it. */
export const setMembership = (id: Id, isMember: boolean) =>
  orFound(CommunityApi[isMember ? "addGroup" : "outGroup"](id), async () => {
    const { is_user_add } = await CommunityApi.getGroupDetail(id);
    // When leaving, a No gives false === false, so the check holds.
    return (is_user_add === IsAddGroupEnum.YES) === isMember;
  });
