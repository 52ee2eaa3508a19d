/*
 * Serves places: campuses grouped by province and city, the areas below a parent, the directory of
 * sites, and the first advert for the start of the app. The grouping is done by groupBy, once for
 * provinces and again within each of them.
 */
import type { Campus } from "../data/campuses.ts";
import { get, int, paged, text } from "../router.ts";

export const campusRoutes = [
  get("api/app/getSchool", ({ data }) => {
    const campuses = Object.values(data.campuses);
    // The inner grouping sees the campuses of one province, so cities of the same name in two
    // provinces stay apart.
    return groupBy(campuses, "province_name").map(([province_name, inProvince]) => ({
      province_name,
      city: groupBy(inProvince, "city_name").map(([city_name, inCity]) => ({
        city_name,
        schools: inCity.map(({ id, school_name, district_name }) => ({
          school_id: id,
          school_name,
          district_name,
        })),
      })),
    }));
  }),

  get("api/app/sonArea/:parent", ({ data, params }) =>
    Object.values(data.areas)
      .filter((area) => area.parent_id === int(params.parent))
      .map(({ id, area_name }) => ({ id, area_name })),
  ),

  // The site directory of builds that serve many schools. A site without a host of its own leads back here, so that
  // switching can be tried.
  get("api/app/saas/sites", ({ data, query, origin }) => {
    // Name and show_pc are joined into one text, so a keyword may match either. An empty keyword
    // matches all sites.
    const words = text(query.keywords);
    const sites = Object.values(data.sites).filter((site) =>
      `${site.site_name} ${site.show_pc}`.includes(words),
    );
    return paged(
      sites.map((site) => ({ fqdn: origin, h5: origin, ...site })),
      query,
    );
  }),

  get("api/app/startApp", ({ data }) => Object.values(data.adverts)[0] ?? null),
];

function groupBy(campuses: Campus[], field: "province_name" | "city_name"): [string, Campus[]][] {
  // A map keeps the order in which its keys first appear, so provinces and cities follow the order
  // of the campuses.
  const groups = new Map<string, Campus[]>();
  for (const campus of campuses)
    groups.set(campus[field], [...(groups.get(campus[field]) ?? []), campus]);
  return [...groups];
}
