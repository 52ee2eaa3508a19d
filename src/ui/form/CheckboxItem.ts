/** A row that can be ticked: its content stands behind a round box. */
export { Checkbox as CheckboxItem } from "../kit/Checkbox";
