import type { ComponentProps } from "react";
import type { AboveKeyboard as OnPhones } from "./AboveKeyboard";

/** A browser makes room for its keyboard by itself. */
export const AboveKeyboard = ({ children }: ComponentProps<typeof OnPhones>) => children;
