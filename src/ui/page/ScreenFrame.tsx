import { Component, type ReactElement, type ReactNode } from "react";
import { ErrorStateView } from "../states/ErrorStateView";
import { OfLearner } from "./OfLearner";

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
  route: { name: string };
}

/** What stands around every page, and every tab. A function, since the navigator calls it as one. */
export const ScreenFrame = ({ children, route }: PageProps) => (
  // The page that holds the tabs belongs to no learner; each tab has a frame of its own.
  <Boundary>{route.name === "home" ? children : <OfLearner>{children}</OfLearner>}</Boundary>
);
