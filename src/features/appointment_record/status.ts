/**
 * Names the three lesson statuses, as constants and as the type 1 | 2 | 3 derived from them.
 */
export const AppointmentRecordStatusEnum = {
  WAIT_FOR_CLASS: 1,
  CLASSED: 2,
  CANCELLED: 3,
} as const;
export type AppointmentRecordStatusEnum =
  (typeof AppointmentRecordStatusEnum)[keyof typeof AppointmentRecordStatusEnum];
