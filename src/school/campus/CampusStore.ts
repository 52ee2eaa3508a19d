import { runInAction } from "mobx";
import { aMoment } from "../../core/aMoment";
import { answersInOrder } from "../../core/answersInOrder";
import { type Id, isRecord, noId, plainToClass, readId } from "../../core/beans";
import { sendEvent } from "../../core/events/EventListenerHelper";
import { NativeAction } from "../../core/host/NativeAction";
import { askTwice } from "../../core/http/askTwice";
import { makeStore } from "../../core/makeStore";
import { changeQuery, getCookieHeader } from "../../core/platform/webEnvironment";
import { StorageHelper } from "../../core/storage/StorageHelper";
import { TaskTypeEnum, taskStartManager } from "../../core/tasks";
import { SCHOOL, StorageKeyConstant } from "../common/storageKeys";
import { CampusApi, type ProvinceBean } from "./CampusApi";

/** Another campus is current: whatever shows the content of the last one loads anew. */
export const CAMPUS_CHANGED = "SwitchOnlineSchool";

declare module "../../core/events/EventListenerHelper" {
  interface Events {
    [CAMPUS_CHANGED]: undefined;
  }
}

/** A row of the list of campuses, in which provinces and cities are headings. */
export class CampusBean {
  /** The province, the city or, for a campus, its district. */
  value = "";
  type: "" | "province" | "city" | "school" = "";
  /** Name and id of a campus; headings have none. */
  school = "";
  id = noId();
}

const row = (fields: Partial<CampusBean>): CampusBean => Object.assign(new CampusBean(), fields);

/** The campus that the page's address names, or the app around the page. */
function addressedCampus(): CampusBean | undefined {
  // WeChat adds a fragment to addresses, which the value includes.
  const id = readId(getCookieHeader().schoolId.split("#")[0]);
  return id ? row({ type: "school", id }) : undefined;
}

async function storedCampus(): Promise<CampusBean | undefined> {
  const stored = await StorageHelper.get(SCHOOL);
  const campus = plainToClass(CampusBean, isRecord(stored) ? stored.currentSchool : null);
  return campus.id ? campus : undefined;
}

/** The school's campuses and the chosen one, whose content every request asks for. */
export class CampusStore {
  campusList: CampusBean[] = [];
  currentSchool: CampusBean | undefined = new CampusBean();
  /** The campus that the choosing screens show as chosen. */
  registerCurrentSchool = new CampusBean();
  loginInfo: unknown;
  private isChoosing = false;
  private readonly askList = answersInOrder();

  constructor() {
    makeStore(this);
    this.configCampusTask();
  }

  configCampusTask(): void {
    taskStartManager.addTask(this.task, TaskTypeEnum.SCHOOL);
  }

  /** Ends when requests can name a campus, though the list may come later. */
  async task(): Promise<void> {
    const start = addressedCampus() ?? (await storedCampus());
    if (start) runInAction(() => (this.currentSchool = start));
    const choice = this.chooseFromList();
    await (start ? aMoment(choice) : choice);
  }

  /** For a page that shows the campuses. The start may still wait for them, or have had no answer. */
  comeBack(): void {
    if (this.campusList.length === 0 && !this.isChoosing) void this.task();
    void this.restoreRegisterSchool();
  }

  private async chooseFromList(): Promise<void> {
    this.isChoosing = true;
    try {
      // One lost answer must not leave a new visitor without a campus, for which everything is asked.
      await askTwice(this.loadCampusList);
    } catch {
      return; // The current campus stays.
    } finally {
      this.isChoosing = false;
    }
    const { currentSchool } = this;
    const listed = this.findCampus(this.getSchoolId());
    if (currentSchool?.id && currentSchool.id === addressedCampus()?.id) {
      // A link to a campus holds for this visit; the learner's own choice stays stored.
      if (listed) runInAction(() => (this.currentSchool = listed));
    } else if (currentSchool?.id) this.setCurrentSchoolById(currentSchool.id);
    // The first rows are a province and a city; the third is the first campus.
    else this.setCurrentSchool(this.campusList[2]);
  }

  async loadCampusList(): Promise<void> {
    const isNews = this.askList();
    const rows = this.handleCampusList(await CampusApi.getCampusNav());
    if (isNews()) this.setCampusList(rows);
    void this.setLoginInfo();
  }

  get isSingleSchool(): boolean {
    return this.campusList.filter(({ type }) => type === "school").length <= 1;
  }

  /** Whether a new learner has to choose a campus. Asks for the list if it hasn't come. */
  async hasChoice(): Promise<boolean> {
    if (this.campusList.length === 0) await this.loadCampusList();
    return !this.isSingleSchool;
  }

  handleCampusList(provinces: ProvinceBean[]): CampusBean[] {
    return provinces.flatMap(({ province_name, city }) => [
      row({ type: "province", value: province_name }),
      ...city.flatMap(({ city_name, schools }) => [
        row({ type: "city", value: city_name }),
        ...schools.map(({ school_id, school_name, district_name }) =>
          row({ type: "school", value: district_name, school: school_name, id: school_id }),
        ),
      ]),
    ]);
  }

  /** 0 when no campus is chosen. */
  getSchoolId(): Id {
    return this.currentSchool?.id ?? 0;
  }

  setCurrentSchool(school: CampusBean | undefined): void {
    const last = this.getSchoolId();
    this.currentSchool = school;
    NativeAction.saveSwitchSchoolId(String(this.getSchoolId()));
    changeQuery("school_id", String(this.getSchoolId()));
    StorageHelper.save(SCHOOL, { currentSchool: school });
    if (this.getSchoolId() !== last) sendEvent(CAMPUS_CHANGED);
  }

  private findCampus(id: Id): CampusBean | undefined {
    return this.campusList.find((campus) => campus.type === "school" && campus.id === id);
  }

  /** A campus that is no longer listed leaves none chosen. */
  setCurrentSchoolById(id: Id): void {
    this.setCurrentSchool(this.findCampus(id) ?? row({ ...this.currentSchool, id: 0 }));
  }

  /** Makes the stored campus the one that the choosing screens show. */
  async restoreRegisterSchool(): Promise<void> {
    const stored = await StorageHelper.get(SCHOOL);
    if (!isRecord(stored) || !isRecord(stored.currentSchool)) return;
    this.setRegisterCurrentSchool(plainToClass(CampusBean, stored.currentSchool));
  }

  clearLocalSchool(): void {
    StorageHelper.deleteItem(SCHOOL);
  }

  /** Hands the last sign-in to the host. */
  async setLoginInfo(): Promise<void> {
    this.loginInfo = await StorageHelper.get(StorageKeyConstant.LOGIN_INFO);
    NativeAction.saveAppNativeUserInfo(JSON.stringify(this.loginInfo));
  }

  setCampusList(campusList: CampusBean[]): void {
    this.campusList = campusList;
  }

  setRegisterCurrentSchool(school: CampusBean): void {
    this.registerCurrentSchool = school;
  }
}
