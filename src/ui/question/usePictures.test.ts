/*
 * Follows one picture from fetchPictures into usePictures on a fake clock.
 */
import { act, renderHook } from "@testing-library/react-native";
import { Image } from "react-native";
import { readQuestion } from "../../school/practise/questionBeans";
import { fetchPictures, usePictures } from "./usePictures";

test("a picture that never comes is waited for once, beginning at the question before", async () => {
  jest.useFakeTimers();
  // This never settles, so only the limit of 5000 ms can end the wait.
  jest.spyOn(Image, "prefetch").mockReturnValue(new Promise(() => {}));
  const question = readQuestion({ ques_stem: '<img src="https://school.test/a.png">' });
  void fetchPictures(question);
  await jest.advanceTimersByTimeAsync(4000);
  // The hook joins the wait under way: 4000 ms are gone, 1000 remain.
  const { result } = await renderHook(() => usePictures(question));
  expect(result.current).toBe(false);
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(result.current).toBe(true);
});
