import { plainToClass } from "../../core/beans";
import { Http } from "../../core/http/Http";
import { path } from "../../core/http/path";

export class CustomPageBean {
  name = "";
  /** HTML. */
  content = "";
}

export const CustomPageApi = {
  getPage: async (id: string) =>
    plainToClass(CustomPageBean, await Http.get(path`api/app/customPage/${id}`)),
};
