export { NotBuiltScreen as default } from "../../../ui/page/NotBuiltScreen";
