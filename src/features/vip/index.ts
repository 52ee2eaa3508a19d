export { VipIcon } from "./VipIcon";
