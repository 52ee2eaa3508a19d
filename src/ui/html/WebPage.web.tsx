import { EmptyStateView } from "../states/EmptyStateView";
import { isWebAddress } from "./webAddress";

interface Props {
  source: { uri: string };
  /** What the page may ask the learner for, as the browser names it: "camera; microphone". */
  allow?: string;
}

/** Another page inside this one. */
export function WebPage({ source: { uri }, allow }: Props) {
  if (!isWebAddress(uri)) return <EmptyStateView emptyText="无法打开该链接" />;
  return (
    <iframe
      src={uri}
      title="网页"
      allow={allow}
      style={{ flex: 1, width: "100%", border: 0 }}
      sandbox="allow-scripts allow-same-origin allow-forms allow-popups allow-downloads"
    />
  );
}
