/*
 * Picks one of two loaders by the `type` in the route and hands it to a `TextPage`; each loader
 * unwraps the twice nested field of its answer.
 */
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { TextPage } from "../../../ui/html/TextPage";
import { TypeEnum } from "../../../ui/page/SloganView";
import { SettingApi } from "../SettingApi";

/** What the school says of itself, or how it can be reached. */
export default function AboutUsScreen(props: ScreenProps<"aboutUs">) {
  // `Number` accepts the type as a string too. A missing type becomes NaN, which equals nothing,
  // and so shows the contact text.
  const isAbout = Number(globalRouter.getParams(props).type) === TypeEnum.ABOUTUS;
  return <TextPage onFetch={isAbout ? loadAbout : loadContact} />;
}

const loadAbout = async () => (await SettingApi.getAboutUs()).about_us.about_us;
const loadContact = async () => (await SettingApi.getContactUs()).contact_us.contact_us;
