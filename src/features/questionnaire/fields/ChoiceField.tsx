/*
 * Passes the props straight to `Options`, whose `isList` stays false.
 */
import type { FieldProps } from "./FieldView";
import { Options } from "./Options";

export const ChoiceField = (props: FieldProps) => <Options {...props} />;
