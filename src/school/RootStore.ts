import type { PlainRecord } from "../core/beans";
import { DetailMapStore, MapStore, TestBean } from "../core/MapStore";
import { storageHooks } from "../core/storage/StorageHelper";
import { AppointmentStore } from "./appointment/AppointmentStore";
import { CampusStore } from "./campus/CampusStore";
import { CommunityPostBean } from "./community/CommunityPostBean";
import { ConfigStore } from "./config/ConfigStore";
import { DistributeGlobalStore } from "./distribute/DistributeGlobalStore";
import { Learner } from "./Learner";
import { LoginStore } from "./login/LoginStore";
import { IndexStore } from "./main/IndexStore";
import { MainStore } from "./main/MainStore";
import { PersonStore } from "./person/PersonStore";
import { AccountStore } from "./session/AccountStore";
import { fillHttpHooks } from "./session/fillHttpHooks";
import { schoolKey } from "./sites/schoolKey";

/**
 * All that the app keeps of the school that is open. It goes as a whole when the learner moves to another one, so no
 * store has to be emptied by hand. Creating it registers the stores' start-up tasks. Everybody else reads it through
 * `globalStore`.
 */
export class RootStore {
  demoMapStore = new DetailMapStore(TestBean);
  communityMapStore = new DetailMapStore(CommunityPostBean);
  accountStore = new AccountStore();
  configStore = new ConfigStore();
  loginStore = new LoginStore();
  campusStore = new CampusStore();
  appointmentStore = new AppointmentStore();
  distributeStore = new DistributeGlobalStore();
  personStore = new PersonStore();
  indexStore = new IndexStore();
  mainStore = new MainStore();
  periodAppointmentStore = new AppointmentStore();
  /** What stands in forms and isn't sent yet; only `draftOf` uses it. */
  written = new MapStore<PlainRecord>();

  private readonly visitor = new Learner();

  constructor() {
    fillHttpHooks();
    storageHooks.place = schoolKey;
  }

  /** The one who is signed in; an empty record while nobody is. */
  get learner(): Learner {
    return this.accountStore.isLogin ? this.accountStore.learner : this.visitor;
  }
}
