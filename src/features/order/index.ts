export { stateOf } from "./orderState";
