/*
 * Lists a book's files in groups that fold. Whether a group is open isn't stored here: the parent
 * owns `toggled`, and this view falls back on a default where the learner has made no choice. A
 * press on a head hands the parent a new record, and a press on a file opens it.
 */
import { View } from "react-native";
import { openFile } from "../../core/host/openFile";
import { globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { getFileSource } from "../../school/study/getFileSource";
import { FileLink } from "../../ui/kit/FileLink";
import { FoldHead } from "../../ui/page/FoldHead";
import { EmptyStateView } from "../../ui/states/EmptyStateView";
import type { BookFilesBean } from "./BookApi";

interface Props {
  groups: BookFilesBean[];
  /** Which groups the learner has opened or closed, by place. The others are open if they have files. */
  toggled: Record<number, boolean>;
  /**
   * Takes the whole record, not a single change, so the choices for the other groups have to be
   * copied into it.
   */
  setToggled: (toggled: Record<number, boolean>) => void;
}

/** The files that go with a book. */
export function BookFiles({ groups, toggled, setToggled }: Props) {
  // A book with no groups at all gets the empty state. A group without files still shows its head.
  if (groups.length === 0) return <EmptyStateView />;
  return groups.map(({ title, children }, index) => {
    // `??` lets a stored false win. With `toggled` as {0: false}, group 0 is closed even if it has
    // two files. Without an entry it would be open, since 2 > 0, and a group without files would
    // start closed.
    const isOpen = toggled[index] ?? children.length > 0;
    return (
      // biome-ignore lint/suspicious/noArrayIndexKey: groups have no id
      <View key={index}>
        <FoldHead
          title={title}
          numberOfLines={2}
          isOpen={isOpen}
          onPress={() => setToggled({ ...toggled, [index]: !isOpen })}
        />
        {isOpen && children.length > 0 ? (
          <View style={styles.files}>
            {children
              .filter((file) => file.title)
              .map((file) => (
                <FileLink
                  key={`${file.title} ${file.file_url}`}
                  icon={getFileSource(file.title)}
                  name={file.title}
                  textStyle={globalStyles.contentStyle}
                  numberOfLines={3}
                  onPress={() => openFile({ uri: file.file_url })}
                />
              ))}
          </View>
        ) : null}
      </View>
    );
  });
}

const styles = ScaledStyleSheet.create({
  files: { gap: 12, paddingHorizontal: 15, paddingBottom: 12 },
});
