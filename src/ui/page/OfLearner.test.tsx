/*
 * Follows text typed into a small form through sign-ins and sign-outs, to show whose page
 * `OfLearner` keeps, hides or starts afresh. `Form` holds the text in its own state, so the text
 * survives only as long as that instance stays mounted.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { globalStore } from "../../school/globalStore";
import { openStores, signIn } from "../../school/testStores";
import { TextInput } from "../kit/Text";
import { OfLearner } from "./OfLearner";

/**
 * Jest hoists the mock above the imports and lets its factory name outer variables only with the
 * `mock` prefix. Nothing observes this flag, so a change needs a `rerender`.
 */
let mockIsOnTop = true;
jest.mock("@react-navigation/native", () => ({
  ...jest.requireActual("@react-navigation/native"),
  useIsFocused: () => mockIsOnTop,
}));

function Form() {
  const [text, setText] = useState("");
  return <TextInput aria-label="姓名" value={text} onChangeText={setText} />;
}

const field = () => screen.getByLabelText("姓名");
const signOut = () => act(async () => globalStore.accountStore.loginOut(false));

test("what was typed waits for the learner who has typed it, and for nobody else", async () => {
  const { school } = openStores();
  const enter = (learner: number) => act(() => signIn(school, learner));
  const page = () => (
    <OfLearner>
      <Form />
    </OfLearner>
  );
  const { rerender } = await render(page());
  await fireEvent.changeText(field(), "林");
  await enter(1);
  // The page had no owner yet, so its key stays 0 and the visitor's text goes on.
  expect(field().props.value).toBe("林");
  await fireEvent.changeText(field(), "林小满");

  await signOut();
  expect(field().props.value).toBe("");
  await enter(1);
  expect(field().props.value).toBe("林小满");

  await signOut();
  await fireEvent.changeText(field(), "木");
  // The sign-in covers the page.
  mockIsOnTop = false;
  await rerender(page());
  await enter(2);
  // Learner 1 owned page 0 and the visitor typed in page 1. Learner 2 raises the number to 1, so
  // the visitor's page becomes theirs.
  expect(field().props.value).toBe("木");
  await signOut();
  await enter(3);
  expect(field().props.value).toBe("");
});

test("what only learners see is as they left it, when they sign in again", async () => {
  const { school } = openStores();
  const enter = () => act(() => signIn(school, 1));
  // Were the resting page drawn for a visitor, this would return null and unmount `Form` with its
  // text.
  const LearnersForm = observer(() => (globalStore.accountStore.isLogin ? <Form /> : null));
  await enter();
  await render(
    <OfLearner>
      <LearnersForm />
    </OfLearner>,
  );
  await fireEvent.changeText(field(), "林小满");
  await signOut();
  expect(screen.queryByLabelText("姓名")).toBeNull();
  await enter();
  expect(field().props.value).toBe("林小满");
});
