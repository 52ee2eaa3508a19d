/*
 * Checks the order in which `taskStartManager` runs its groups, when it stops waiting for one, and
 * when a start gives up. The manager is a single object shared by these tests, so each test fills
 * it and calls `start`, and the clean-up after it empties the groups.
 */
import { TaskTypeEnum, taskStartManager } from "./tasks";

afterEach(() => {
  taskStartManager.initTasks();
  jest.useRealTimers();
});

test("starts a group when the one before it has ended, whatever fails in it", async () => {
  const steps: string[] = [];
  taskStartManager.addTask(() => steps.push("home"), TaskTypeEnum.LAST);
  taskStartManager.addTask(async () => {
    await Promise.resolve();
    steps.push("token");
  }, TaskTypeEnum.TOKEN);
  taskStartManager.addTask(() => {
    throw new Error("no school");
  }, TaskTypeEnum.SCHOOL);
  taskStartManager.addTask(() => Promise.reject(new Error("no profile")), TaskTypeEnum.NORMAL);
  // No group has the number 7, so `addTask` drops this task without an error.
  taskStartManager.addTask(() => steps.push("never"), 7);

  await taskStartManager.start();
  expect(steps).toEqual(["token", "home"]);

  // The first start emptied the groups at its end, so nothing runs a second time.
  await taskStartManager.start();
  expect(steps).toHaveLength(2);
});

test("a task that hangs doesn't keep the first screen away", async () => {
  jest.useFakeTimers();
  const showHome = jest.fn();
  taskStartManager.addTask(() => new Promise(() => {}), TaskTypeEnum.SCHOOL);
  taskStartManager.addTask(showHome, TaskTypeEnum.LAST);

  void taskStartManager.start();
  // 3500 ms is the manager's limit for one group. The async variant also lets promises settle,
  // which the groups after the hanging one need.
  await jest.advanceTimersByTimeAsync(3500);
  expect(showHome).toHaveBeenCalledTimes(1);
});

test("a start that is overtaken by another one leaves the new tasks to it", async () => {
  const steps: string[] = [];
  const begin = (school: string, end: Promise<void>) => {
    taskStartManager.initTasks();
    taskStartManager.addTask(() => end, TaskTypeEnum.TOKEN);
    taskStartManager.addTask(() => steps.push(`${school}'s settings`), TaskTypeEnum.NORMAL);
    taskStartManager.addTask(() => steps.push(`${school}'s home`), TaskTypeEnum.LAST);
    return taskStartManager.start();
  };
  let resolve = () => {};
  const promise = new Promise<void>((end) => {
    resolve = end;
  });
  // This start is still waiting for its token group when the next `begin` puts new groups in
  // place.
  const first = begin("one school", Promise.resolve());
  const second = begin("another", promise);
  await first;
  expect(steps).toEqual([]);
  resolve();
  await second;
  expect(steps).toEqual(["another's settings", "another's home"]);
});
