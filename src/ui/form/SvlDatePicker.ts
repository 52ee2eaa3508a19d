/** The date picker of forms; it reaches back to 1900. */
export { DatePicker as SvlDatePicker } from "../kit/DatePicker";
