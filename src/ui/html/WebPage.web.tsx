import { globalStyles } from "../../core/style/colors";

interface Props {
  source: { uri: string };
  title?: string;
}

/** Another page inside this one. */
export const WebPage = ({ source: { uri }, title = "" }: Props) => (
  <iframe
    src={uri}
    title={title}
    style={{ ...globalStyles.flex, width: "100%", border: 0 }}
    sandbox="allow-scripts allow-same-origin allow-forms allow-popups allow-downloads"
  />
);
