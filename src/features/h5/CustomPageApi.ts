import { plainToClass } from "../../core/beans";
import { Http } from "../../core/http/Http";

export class CustomPageBean {
  name = "";
  /** HTML. */
  content = "";
}

export const CustomPageApi = {
  getPage: async (id: string) =>
    plainToClass(CustomPageBean, await Http.get(`api/app/customPage/${encodeURIComponent(id)}`)),
};
