/*
 * Tests the book page within the app: its files, the way to a course, what a visitor sees, and a
 * book off sale. The page is opened for a signed-in learner or, without a sign-in, for a visitor.
 * `has` turns each search into a boolean, so one comparison of arrays checks several texts at
 * once.
 */
import { screen } from "@testing-library/react-native";
import { globalRouter } from "../../core/router/RouterManager";
import { openStores, signIn } from "../../school/testStores";
import { comeBack, openAsLearner, openScreen, press } from "../../shell/testApp";

/** Finds parts of texts, too: a title begins with its tags. */
const has = (text: string | RegExp) => screen.queryAllByText(text, { exact: false }).length > 0;

test("files open, and groups stay as the learner left them until there are others", async () => {
  const { host, school } = openStores();
  await signIn(school);
  // Has no title, so the file list leaves it out, while `file` in the same group gets a link.
  const nameless = { title: "", file_url: "x.pdf" };
  const file = { title: "讲义.PDF", file_url: "https://school.test/handout.pdf" };
  await school.change({
    books: {
      1: {
        datum: [
          { title: "讲义", children: [file, nameless] },
          { title: "勘误", children: [] },
        ],
      },
    },
  });
  await openScreen("BookDetail", { id: 1 });
  await press("配套资料", "讲义.PDF");
  // Exactly one preview has been opened, with the address of the file that was pressed.
  expect(host.calls.filter((call) => call.includes("preview/detail"))).toEqual([
    [expect.anything(), "preview/detail", expect.objectContaining({ uri: file.file_url })],
  ]);

  // Closes 讲义, which was open because it has files, and toggles the empty 勘误. Going to the courses
  // and back unmounts the file list, so the choice has to survive outside it.
  await press("讲义", "勘误", "配套课程", "配套资料");
  expect([has("讲义.PDF"), has("勘误")]).toEqual([false, true]);

  // Only the name changes. `datum` still gives the same text, so the closed group stays closed.
  await comeBack(() => school.change({ books: { 1: { name: "新版" } } }));
  expect([has("新版"), has("讲义.PDF"), has("勘误")]).toEqual([true, false, true]);
  // Other groups discard the choices: place 0 had been closed, but the new group there has a file
  // and is open by default.
  await comeBack(() =>
    school.change({ books: { 1: { datum: [{ title: "", children: [file] }] } } }),
  );
  expect(has("讲义.PDF")).toBe(true);
});

test("a learner goes on to study a course of the book", async () => {
  await openAsLearner("BookDetail", { id: 1 });
  expect(has("去学习")).toBe(true);
  await press(/初级会计实务/);
  expect(globalRouter.getCurrentRoute()).toMatchObject({
    name: "courseDetail",
    params: { id: 101 },
  });
});

test("a visitor sees what each course costs", async () => {
  openStores();
  await openScreen("BookDetail", { id: 1 });
  expect([has("初级会计实务"), has("去学习")]).toEqual([true, false]);
});

test("a book that is no longer on sale says so, and nothing else", async () => {
  await openAsLearner("BookDetail", { id: 2 });
  // 图书详情 is also the title of a tab in BookPage, so its absence shows that the book's page wasn't
  // drawn.
  expect([has("该图书已下架"), has("看看其他"), has("图书详情")]).toEqual([true, false, false]);
});
