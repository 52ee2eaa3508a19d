import { createContext } from "react";
import type { ScrollViewProps } from "react-native";
import { FieldScroll } from "./FieldScroll";

/** What a browser's Enter key does in a field without an `onSubmitEditing` of its own. */
export const FormSubmit = createContext<(() => unknown) | undefined>(undefined);

interface Props extends ScrollViewProps {
  /** Runs on Enter; the form's button does the same. */
  onSubmit: () => unknown;
}

/** Fields that are sent together. A browser would load the page anew at the Enter key, so the form takes that itself. */
export const Form = ({ onSubmit, ...props }: Props) => (
  <FormSubmit value={onSubmit}>
    <FieldScroll role="form" {...props} />
  </FormSubmit>
);
