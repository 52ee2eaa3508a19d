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

  /** Ends early when new tasks have taken the place of these: another school is to open, with a start of its own. */
  async start(): Promise<void> {
    const groups = this.tasks;
    for (const tasks of groups) {
      const ended = Promise.allSettled(tasks.map(async (task) => task()));
      await atMost(GROUP_LIMIT, ended).catch(() => {});
      if (this.tasks !== groups) return;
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
