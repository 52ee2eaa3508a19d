/*
 * Loads all the guides and shows those of the brand in the route.
 */
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { TextPage } from "../../../ui/html/TextPage";
import { SettingApi } from "../SettingApi";

/** How parents supervise the phones of one brand. */
export default function RegulatoryDetailsScreen(props: ScreenProps<"regulatoryDetails">) {
  const { source } = globalRouter.getParams(props);
  const load = async () => {
    const guides = await SettingApi.getParentalSupervision();
    const own = guides.filter(({ device }) => device === source);
    // Guides of the same brand are joined in the order of the answer; a brand that isn't in the
    // list gives an empty text.
    return own.map(({ supervision }) => supervision).join("");
  };
  return <TextPage onFetch={load} />;
}
