import { hostModules } from "../platform/hostModules";

/** The API's base address, ending in "/": that of the school that the app shows at this moment. */
export const getBaseUrl = (): string => hostModules.AppActionModule.getAppNetworkHost();
