import { type Id, type PlainRecord, pageOf, plainToClass } from "../../core/beans";
import { Http } from "../../core/http/Http";
import { path } from "../../core/http/path";
import { ClassesBean } from "../../school/classes/classBeans";
import { ClassesDetailBean } from "./detail/classDetailBeans";

/** The classes that the school sells. */
export const ClassesApi = {
  getClassesList: async (query: PlainRecord = {}) =>
    pageOf(ClassesBean, await Http.get("/api/app/stateSchool/class/index", query)),

  getClassesDetail: async (id: Id) =>
    plainToClass(ClassesDetailBean, await Http.get(path`/api/app/stateSchool/class/show/${id}`)),
};
