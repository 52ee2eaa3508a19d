export { OrderDescHelper } from "./orderState";
