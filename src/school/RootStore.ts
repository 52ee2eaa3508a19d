import { DetailMapStore, TestBean } from "../core/MapStore";
import { AppointmentStore } from "./appointment/AppointmentStore";
import { CampusStore } from "./campus/CampusStore";
import { CommunityPostBean } from "./community/CommunityPostBean";
import { ConfigStore } from "./config/ConfigStore";
import { DistributeGlobalStore } from "./distribute/DistributeGlobalStore";
import { Learner } from "./Learner";
import { LoginStore } from "./login/LoginStore";
import { IndexStore } from "./main/IndexStore";
import { PersonStore } from "./person/PersonStore";
import { AccountStore } from "./session/AccountStore";
import { fillHttpHooks } from "./session/fillHttpHooks";

/**
 * The stores that live as long as the app. Creating them registers their start-up tasks. Everybody else reads them
 * through `globalStore`.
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
  periodAppointmentStore = new AppointmentStore();

  private readonly visitor = new Learner();

  constructor() {
    fillHttpHooks();
  }

  /** The one who is signed in; an empty record while nobody is. */
  get learner(): Learner {
    return this.accountStore.isLogin ? this.accountStore.learner : this.visitor;
  }
}
