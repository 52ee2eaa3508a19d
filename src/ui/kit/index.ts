/**
 * The controls that every screen draws with. Most of a screen's first load comes through here: what is heavy stands
 * behind a dynamic import inside its own file.
 */
export { default as RichText } from "../html/RichText";
export { ImageExt } from "../tags/ImageExt";
export { Popover } from "../tags/Popover";
export { TagText } from "../tags/TagText";
export { ActionSheet } from "./ActionSheet";
export { Badge } from "./Badge";
export { Banner } from "./Banner";
export { Button } from "./Button";
export { Carousel } from "./Carousel";
export { Checkbox } from "./Checkbox";
export { DatePicker } from "./DatePicker";
export { GradientView } from "./GradientView";
export { Grid } from "./Grid";
export { ImagePicker } from "./ImagePicker";
export { Modal } from "./Modal";
export { Picker } from "./Picker";
export { PickerView } from "./PickerView";
export { Portal } from "./Portal";
export { Provider } from "./Provider";
export { Switch } from "./Switch";
export { Tabs } from "./Tabs";
export { Text, TextInput } from "./Text";
export { Toast } from "./Toast";
export { Touchable } from "./Touchable";
