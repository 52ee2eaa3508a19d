import { atMost } from "./atMost";
import { isIOS } from "./platform/platform";
import { StorageHelper } from "./storage/StorageHelper";

/** Start-up work in ordered groups: a group starts when all tasks of the one before it have ended. */

export const TaskTypeEnum = { TOKEN: 0, SCHOOL: 1, NORMAL: 2, INIT: 3, LAST: 4, SIZE: 5 } as const;

export const FIRST_REGISTER_APP = "FIRST_REGISTER_APP";

type Task = () => unknown;

/** How long a group may keep the first screen waiting. Its tasks go on; only the wait ends. */
const GROUP_LIMIT = 3500;

const emptyGroups = (): Task[][] => Array.from({ length: TaskTypeEnum.SIZE }, () => []);

class TaskStartManager {
  tasks = emptyGroups();

  addTask(task: Task, group: number): void {
    this.tasks[group]?.push(task);
  }

  initTasks(): void {
    this.tasks = emptyGroups();
  }

  async start(): Promise<void> {
    for (let group = 0; group < TaskTypeEnum.SIZE; group++) {
      const tasks = this.tasks[group] ?? [];
      const ended = Promise.allSettled(tasks.map(async (task) => task()));
      await atMost(GROUP_LIMIT, ended).catch(() => {});
    }
    // After the first start of an installation iOS keeps the tasks.
    if (isIOS() && !(await StorageHelper.get(FIRST_REGISTER_APP))) {
      StorageHelper.save(FIRST_REGISTER_APP, true);
      return;
    }
    this.initTasks();
  }
}

export const taskStartManager = new TaskStartManager();
