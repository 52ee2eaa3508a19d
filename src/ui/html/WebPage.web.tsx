import { EmptyStateView } from "../states/EmptyStateView";
import { isWebAddress } from "./webAddress";

interface Props {
  source: { uri: string };
}

/** Another page inside this one. */
export function WebPage({ source: { uri } }: Props) {
  if (!isWebAddress(uri)) return <EmptyStateView emptyText="无法打开该链接" />;
  return (
    <iframe
      src={uri}
      title="网页"
      style={{ flex: 1, width: "100%", border: 0 }}
      sandbox="allow-scripts allow-same-origin allow-forms allow-popups allow-downloads"
    />
  );
}
