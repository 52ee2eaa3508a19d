/*
 * Checks two things that `Text.tsx` does on an iPhone: a field lets unfinished composition exceed
 * `maxLength` while its owner gets a cut text, and a live text is announced when it changes.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { useState } from "react";
import { AccessibilityInfo } from "react-native";
import { Text, TextInput } from "./Text";

const kept = jest.fn();

function Subject() {
  const [subject, setSubject] = useState("");
  // Runs on each drawing, so the last call holds what the owner has in state.
  kept(subject);
  return <TextInput aria-label="主题" maxLength={5} value={subject} onChangeText={setSubject} />;
}

test("letters by which Chinese is composed may stand beyond a field's length, until they are a text", async () => {
  await render(<Subject />);
  const field = () => screen.getByLabelText("主题");
  // With a limit of 5, "一二三四wu" stays whole in the field while the owner gets "一二三四w". The emoji
  // takes two units of length, so it would make 6 and is dropped whole rather than halved.
  const steps: [typed: string, shown: string, kept: string][] = [
    ["一二三四", "一二三四", "一二三四"],
    ["一二三四w", "一二三四w", "一二三四w"],
    ["一二三四wu", "一二三四wu", "一二三四w"],
    ["一二三四wu shi", "一二三四wu shi", "一二三四w"],
    ["一二三四五十", "一二三四五", "一二三四五"],
    ["一二三四五六", "一二三四五", "一二三四五"],
    // In the middle, too, only what is new is cut.
    ["一二ling三四五", "一二ling三四五", "一二三四五"],
    ["一二零三四五", "一二三四五", "一二三四五"],
    ["一二三四", "一二三四", "一二三四"],
    ["一二三四😀", "一二三四", "一二三四"],
    ["一二三四five", "一二三四five", "一二三四f"],
  ];
  for (const [typed, ...expected] of steps) {
    await fireEvent.changeText(field(), typed);
    expect([field().props.value, kept.mock.lastCall?.[0]]).toEqual(expected);
  }
  // Leaving the field ends the composition, and what is shown falls back to the text kept.
  await fireEvent(field(), "blur");
  expect(field()).toHaveDisplayValue("一二三四f");
});

test("an iPhone is told what a live text has become", async () => {
  const told = jest.mocked(AccessibilityInfo.announceForAccessibility);
  const points = (count: number) => (
    <Text aria-live="polite">
      <Text>{count}</Text> 积分
    </Text>
  );
  const { rerender } = await render(points(1));
  expect(told).not.toHaveBeenCalled();
  await rerender(points(2));
  // The number stands in a nested text, yet the announcement is one joined string.
  expect(told.mock.calls).toEqual([["2 积分"]]);
});
