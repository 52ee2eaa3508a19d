/*
 * Gives the base address from the settings, or the page's own origin when that one is empty.
 */
import { settings } from "../platform/settings";

export const getBaseUrl = (): string => settings.baseUrl || `${window.location.origin}/`;
