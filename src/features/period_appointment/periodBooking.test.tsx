import { act, fireEvent, screen } from "@testing-library/react-native";
import { overlays } from "../../core/dialogs/overlays";
import { globalRouter } from "../../core/router/RouterManager";
import { openStores, signIn } from "../../school/testStores";
import { openScreen, shown, wait } from "../../shell/testApp";
import { PeriodTeacherListStore } from "./search/PeriodTeacherListStore";

const press = async (...texts: string[]) => {
  for (const text of texts) {
    const [first] = screen.getAllByText(text);
    if (first) await fireEvent.press(first);
    await wait(1000);
  }
};

test("a period is paid with the hours of a package, and is the learner's from then on", async () => {
  const { school } = openStores();
  await signIn(school);
  await openScreen("PeriodsTeacherDetail", { teacher_id: 5 });
  await fireEvent.press(screen.getByLabelText("下一周"));
  await wait(0);
  const free = screen.getAllByText("立即预约").length;
  await press("立即预约", "科目");
  expect(overlays.toast?.text).toBe("请先选择课时包");
  for (const field of ["课时包", "年级", "教学分类", "科目"]) await press(field, "确认");
  await press("确定");
  expect(shown()).toBe("appointSuccess");
  const [booking] = await school.requests("POST", "/api/app/inviteTeacher/inviteTeacherCourse");
  expect(booking?.body).toMatchObject({ teacher_id: 5, chapter_id: "" });

  await act(async () => globalRouter.goBack());
  await wait(1000);
  expect(screen.getAllByText("立即预约")).toHaveLength(free - 1);
  expect(screen.getByText("已预约")).toBeTruthy();
});

const seconds = (time: string) => String(new Date(`2031-03-08T${time}`).getTime() / 1000);

test.each([
  ["any time", "", "", "", "", ""],
  ["a day", "2031-03-08", "", "", seconds("00:00:00"), seconds("23:59:59")],
  ["from an hour on", "2031-03-08", "18:30", "", seconds("18:30"), seconds("23:59:59")],
  ["until an hour", "2031-03-08", "", "09:00", seconds("00:00:00"), seconds("09:00")],
])("teachers are looked for at %s", async (_, date, startTime, endTime, start_time, end_time) => {
  const { school } = openStores();
  const store = new PeriodTeacherListStore();
  store.setDate(date);
  store.setTimes({ startTime, endTime });
  await store.fetch(1);
  const [asked] = await school.requests("GET", "/api/app/inviteTeacher");
  expect(asked?.query).toMatchObject({ start_time, end_time, teacher_name: "", page: "1" });
});
