/*
 * Fetches the school's classes, either a page of them or the details of one.
 */
import {
  type Id,
  type PlainRecord,
  pageOf,
  plainToClass,
  recordOf,
  toRecord,
} from "../../core/beans";
import { Http } from "../../core/http/Http";
import { path } from "../../core/http/path";
import { Refusal } from "../../core/http/Refusal";
import { ClassesBean } from "../../school/classes/classBeans";
import { ClassesDetailBean, ClassesDetailInfoBean } from "./detail/classDetailBeans";

/** The classes that the school sells. */
export const ClassesApi = {
  getClassesList: async (query: PlainRecord = {}) =>
    pageOf(ClassesBean, await Http.get("/api/app/stateSchool/class/index", query)),

  // Builds `info` apart from the rest, from the reply's own `info`, the requested id and a
  // Refusal. `Object.assign` then puts it over whatever `plainToClass` set there, so callers get
  // the bean made by `recordOf`.
  async getClassesDetail(id: Id): Promise<ClassesDetailBean> {
    const reply = toRecord(await Http.get(path`/api/app/stateSchool/class/show/${id}`));
    const info = recordOf(ClassesDetailInfoBean, reply.info, { id }, new Refusal());
    return Object.assign(plainToClass(ClassesDetailBean, reply), { info });
  },
};
