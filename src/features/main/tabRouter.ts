export { TabRouter as tabRouter } from "@react-navigation/native";
