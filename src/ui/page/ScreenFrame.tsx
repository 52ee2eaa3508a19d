import { Component, type ReactElement, type ReactNode } from "react";
import { ErrorStateView } from "../states/ErrorStateView";
import { OfLearner } from "./OfLearner";
import { isViewer, OfViewer } from "./OfViewer";

interface Props {
  children: ReactNode;
}

/** Keeps a fault of one screen from taking the whole app down, and one of a dialog from leaving an empty page. */
export class Boundary extends Component<Props, { error: unknown }> {
  override state = { error: null };

  static getDerivedStateFromError(error: unknown) {
    return { error };
  }

  override render(): ReactNode {
    if (!this.state.error) return this.props.children;
    return (
      <ErrorStateView
        isNetError={false}
        errorText="页面出了点问题，请重试"
        onPress={() => this.setState({ error: null })}
      />
    );
  }
}

export interface PageProps {
  children: ReactElement;
  route: { key: string; name: string; params?: object };
}

/** What stands around every page, and every tab. A function, since the navigator calls it as one. */
export const ScreenFrame = ({ children, route }: PageProps) => (
  <Boundary>{frame(children, route)}</Boundary>
);

function frame(page: ReactElement, { key, name, params }: PageProps["route"]): ReactElement {
  // The page that holds the tabs belongs to no learner; each tab has a frame of its own.
  if (name === "home") return page;
  return isViewer(params) ? <OfViewer id={key}>{page}</OfViewer> : <OfLearner>{page}</OfLearner>;
}
