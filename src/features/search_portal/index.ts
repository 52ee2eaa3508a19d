export { SaasFooter } from "./SaasFooter";
