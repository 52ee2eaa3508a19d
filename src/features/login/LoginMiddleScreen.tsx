import { TitledPage } from "../../ui/page/TitledPage";

/** Only browsers are sent here. */
export default function LoginMiddleScreen() {
  return <TitledPage />;
}
