/*
 * Loads the campuses as a tree of provinces, cities and schools, which `CampusStore` flattens into
 * rows.
 */
import { beanList, listOf, noId } from "../../core/beans";
import { Http } from "../../core/http/Http";

class SchoolBean {
  school_id = noId();
  school_name = "";
  district_name = "";
}

class CityBean {
  city_name = "";
  schools = beanList(SchoolBean);
}

export class ProvinceBean {
  province_name = "";
  city = beanList(CityBean);
}

export const CampusApi = {
  getCampusNav: async () => listOf(ProvinceBean, await Http.get("api/app/getSchool")),
};
