import type { FormField } from "../FormField";

export interface FieldProps {
  field: FormField;
  /** Nothing can be changed. */
  isLocked: boolean;
}
