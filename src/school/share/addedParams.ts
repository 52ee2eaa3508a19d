/** What the app and WeChat add to a link. */
export const ADDED_PARAMS = ["share_source", "disable", "school_id", "from", "isappinstalled"];
