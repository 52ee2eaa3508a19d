/*
 * Draws a floating button whose popover leads to the study calendar and to the lists in
 * studyLists. The type of the given store decides which list is shown as chosen, and a press opens
 * the study route with the type of the pressed list. The store is only read here: another list
 * means another route, not a change to this store.
 */
import { View } from "react-native";
import type { PictureKey } from "../../../core/pictures/images";
import { routeTo } from "../../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { Image } from "../../../ui/kit/Image";
import { Popover, PopoverEntry } from "../../../ui/kit/Popover";
import { Text } from "../../../ui/kit/Text";
import type { StudyStore } from "./StudyStore";
import { studyLists } from "./studyMenu";

/** The menu of the learner's courses, for the tab, which has no title bar to hold it. */
export const StudyMenuButton = ({ store }: { store: StudyStore }) => (
  <Popover
    label="课程菜单"
    placement="top"
    triggerStyle={styles.button}
    overlay={
      <View>
        <Entry
          icon="module_study_study_calendar"
          title={itn("studyCalendar")}
          onPress={() => routeTo("studyCalendar")}
        />
        {studyLists.map(({ type, title, icon, chosenIcon }) => {
          // With store.type 2, the entry of type 2 gets chosenIcon and the main colour, and the
          // others keep their plain icon.
          const isChosen = type === store.type;
          return (
            <Entry
              key={type}
              icon={isChosen ? chosenIcon : icon}
              title={itn(title)}
              isChosen={isChosen}
              onPress={() => routeTo("study", { type })}
            />
          );
        })}
      </View>
    }
  >
    <Image picture="module_study_study_pop" style={styles.picture} />
  </Popover>
);

interface EntryProps {
  icon: PictureKey;
  title: string;
  /**
   * Left out for the calendar entry, which is a way to another screen and so is never highlighted.
   */
  isChosen?: boolean;
  onPress: () => void;
}

/**
 * The chosen style stands last so that its colour overrides that of the title. When isChosen is
 * false or undefined, the style array ignores that item.
 */
const Entry = ({ icon, title, isChosen, onPress }: EntryProps) => (
  <PopoverEntry style={styles.entry} onPress={onPress}>
    <Image picture={icon} style={styles.icon} />
    <Text style={[styles.title, isChosen && styles.chosen]}>{title}</Text>
  </PopoverEntry>
);

const styles = ScaledStyleSheet.create({
  button: { right: 16, bottom: 90, zIndex: 10 },
  picture: { width: 48, height: 48 },
  entry: { ...globalStyles.rowItemCenter, height: 42, paddingHorizontal: 12 },
  icon: { width: 20, height: 20, marginRight: 8 },
  title: { fontSize: 14, color: globalColors.titleColor },
  chosen: { color: globalColors.mainColor },
});
