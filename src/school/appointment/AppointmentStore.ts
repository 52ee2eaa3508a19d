import { makeStore } from "../../core/makeStore";

/** Carries a search text from the search page back to the list of teachers; each kind of booking has its own. */
export class AppointmentStore {
  searchText = "";

  constructor() {
    makeStore(this);
  }

  setSearchText(text: string): void {
    this.searchText = text;
  }

  resetSearchText(): void {
    this.searchText = "";
  }
}
