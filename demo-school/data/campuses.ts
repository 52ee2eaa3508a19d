/**
 * Builds two tables: the campuses, and a tree of provinces, cities and districts in which
 * `parent_id` points to the level above and is 0 for a province. Campuses hold the names of their
 * places and no area ids, so the spelling in both must agree.
 */
export interface Campus {
  id: number;
  province_name: string;
  city_name: string;
  district_name: string;
  school_name: string;
  address: string;
}

export interface Area {
  id: number;
  parent_id: number;
  area_name: string;
}

const AREAS: Record<string, Record<string, string>> = {
  浙江省: {
    杭州市: "上城区 拱墅区 西湖区 滨江区 萧山区 余杭区 临平区",
    宁波市: "海曙区 江北区 镇海区 北仑区 鄞州区",
    温州市: "鹿城区 龙湾区 瓯海区",
    绍兴市: "越城区 柯桥区 上虞区",
  },
  四川省: {
    成都市: "锦江区 青羊区 金牛区 武侯区 成华区 双流区 郫都区",
    绵阳市: "涪城区 游仙区 安州区",
    乐山市: "市中区 沙湾区",
  },
  江苏省: {
    南京市: "玄武区 秦淮区 建邺区 鼓楼区 江宁区",
    苏州市: "姑苏区 虎丘区 吴中区 相城区",
  },
  广东省: {
    广州市: "越秀区 海珠区 天河区 番禺区",
    深圳市: "福田区 罗湖区 南山区 宝安区",
  },
  上海市: { 上海市: "黄浦区 徐汇区 长宁区 静安区 浦东新区" },
  北京市: { 北京市: "东城区 西城区 朝阳区 海淀区 丰台区" },
  // A city without districts.
  海南省: { 儋州市: "" },
};

export function campusData() {
  const campuses: Record<string, Campus> = {};
  const campus = (id: number, place: string, school_name: string, address: string) => {
    const [province_name = "", city_name = "", district_name = ""] = place.split(" ");
    campuses[id] = { id, province_name, city_name, district_name, school_name, address };
  };
  campus(1, "浙江省 杭州市 滨江区", "杭州滨江校区", "江南大道 588 号禾屿大厦 3 楼");
  campus(2, "浙江省 杭州市 西湖区", "杭州文三校区", "文三路 259 号二层");
  campus(3, "浙江省 宁波市 鄞州区", "宁波鄞州校区", "钱湖北路 188 号 5 楼");
  campus(4, "四川省 成都市 武侯区", "成都高新校区", "天府二街 368 号 A 座 6 楼");
  campus(5, "四川省 成都市 成华区", "成都建设路校区", "建设路 55 号 4 楼");
  campus(6, "四川省 绵阳市 涪城区", "绵阳涪城校区", "临园路东段 72 号 3 楼");

  const areas: Record<string, Area> = {};
  const area = (parent_id: number, area_name: string) => {
    // Numbers run from 1 in the order of `AREAS`, parents before children: 浙江省 is 1, 杭州市 2, its
    // seven districts 3 to 9, 宁波市 10. A place put in between moves all later ids.
    const id = Object.keys(areas).length + 1;
    areas[id] = { id, parent_id, area_name };
    return id;
  };
  for (const [province, cities] of Object.entries(AREAS)) {
    const provinceId = area(0, province);
    for (const [city, districts] of Object.entries(cities)) {
      const cityId = area(provinceId, city);
      // Splitting an empty string gives one empty name; without the filter 儋州市 would get a
      // nameless district.
      for (const district of districts.split(" ").filter(Boolean)) area(cityId, district);
    }
  }
  return { campuses, areas };
}
