import { overlays } from "./overlays";

/** Which alerts and dialogs each route opened, so that they close when the route leaves the stack. */

interface RouteRecord {
  routeKey: string;
  alertKeys: number[];
  modalKeys: string[];
}

let modalRecords: RouteRecord[] = [];

const recordOf = (routeKey: string | undefined) =>
  modalRecords.find((record) => record.routeKey === routeKey);

export const ModalManager = {
  /** Takes the keys of the routes that are on the stack now. */
  setRouteKeys(keys: string[]): void {
    const left = modalRecords.filter((record) => !keys.includes(record.routeKey)).reverse();
    modalRecords = modalRecords.filter((record) => keys.includes(record.routeKey));
    for (const record of left) {
      record.alertKeys.forEach(overlays.removeAlert);
      record.modalKeys.forEach(overlays.closeDialog);
    }
    for (const routeKey of keys) {
      if (!recordOf(routeKey)) modalRecords.push({ routeKey, alertKeys: [], modalKeys: [] });
    }
  },

  setAlertKey(alertKey: number, routeKey: string | undefined): void {
    recordOf(routeKey)?.alertKeys.push(alertKey);
  },

  setModalKey(hostKey: string, routeKey: string | undefined): void {
    recordOf(routeKey)?.modalKeys.push(hostKey);
  },
};
