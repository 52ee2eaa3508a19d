/** The list of lesson periods carries its search text in the same way, in a store of its own. */
export { AppointmentStore as PeriodAppointmentStore } from "./AppointmentStore";
