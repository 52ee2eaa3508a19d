import { useIsFocused } from "@react-navigation/native";
import { observer } from "mobx-react-lite";
import { Activity, type ReactElement, Suspense, use, useState } from "react";
import { globalStore } from "../../school/globalStore";

interface Props {
  children: ReactElement;
}

/**
 * A page belongs to the learner who sees it. While nobody is signed in it rests unseen, with all that was typed, and a
 * visitor gets a page of their own in its place. Whoever else signs in finds nothing of it.
 */
export const OfLearner = observer(function OfLearner({ children }: Props) {
  const isOnTop = useIsFocused();
  const { accountStore } = globalStore;
  const learner = accountStore.isLogin ? accountStore.learner : undefined;
  const [owner, setOwner] = useState({ learner, number: 0, isVisited: false });
  const isOthers = learner !== undefined && learner !== owner.learner;
  const isResting = owner.learner !== undefined && learner === undefined;
  // Once a visitor has seen it, it stays when the sign-in covers it.
  const isVisited = isResting && (isOnTop || owner.isVisited);
  // What a visitor has begun goes on after their sign-in.
  if (isOthers) setOwner({ learner, number: owner.number + (owner.learner ? 1 : 0), isVisited });
  else if (isVisited !== owner.isVisited) setOwner({ ...owner, isVisited });

  return (
    <>
      <Page key={owner.number} isResting={isResting}>
        {children}
      </Page>
      {isVisited ? <Page key={owner.number + 1}>{children}</Page> : null}
    </>
  );
});

interface RestingProps extends Props {
  isResting?: boolean;
}

export const Page = ({ isResting = false, children }: RestingProps) => (
  <Activity mode={isResting ? "hidden" : "visible"}>
    <Suspense fallback={null}>
      <Rest isResting={isResting}>{children}</Rest>
    </Suspense>
  </Activity>
);

/** React draws hidden pages, too. As a visitor's, this one would lose whatever only a learner sees. */
function Rest({ isResting, children }: RestingProps) {
  const [never] = useState(() => new Promise<never>(() => {}));
  if (isResting) use(never);
  return children;
}
