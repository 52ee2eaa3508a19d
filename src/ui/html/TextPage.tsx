/*
 * Fetches HTML through `onFetch` and shows it in a titled, scrolling page. `LoadedView` gets the
 * request and `Outline` as its placeholder, and passes the text to the render function. An empty
 * text puts `EmptyStateView` in the place of `RichText`, while `head` and `children` stay.
 */
import type { ReactNode } from "react";
import { ScrollView, type StyleProp, View, type ViewStyle } from "react-native";
import { globalColors } from "../../core/style/colors";
import { formColumn } from "../../core/style/column";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { TitledPage } from "../page/TitledPage";
import { EmptyStateView } from "../states/EmptyStateView";
import { LoadedView } from "../states/LoadedView";
import RichText from "./RichText";

interface Props {
  title?: string;
  /** Asks the school for the text, which is HTML. */
  onFetch: () => Promise<string>;
  style?: StyleProp<ViewStyle>;
  /**
   * Goes to the column around the text, not into the HTML, so fonts or colours of the text can't
   * be set here.
   */
  textStyle?: StyleProp<ViewStyle>;
  /** What the app itself says above it. */
  head?: ReactNode;
  /** Stands below the text once it has come. */
  children?: ReactNode;
}

/** A page on which the school has its say: rules, agreements. */
export function TextPage({ title, onFetch, style, textStyle, head, children }: Props) {
  return (
    <TitledPage title={title} isBottomSafe={Boolean(children)}>
      <View style={[styles.page, style]}>
        <LoadedView load={onFetch} outline={Outline}>
          {(html) => (
            <>
              <ScrollView
                contentContainerStyle={styles.content}
                showsVerticalScrollIndicator={false}
              >
                {head}
                {html ? (
                  <View style={[formColumn, textStyle]}>
                    <RichText nodes={html} />
                  </View>
                ) : (
                  <EmptyStateView />
                )}
              </ScrollView>
              {children}
            </>
          )}
        </LoadedView>
      </View>
    </TitledPage>
  );
}

/**
 * Widths of the placeholder's bars, relative to the column. `as const` keeps them literal
 * percentages, which the style type demands; plain strings wouldn't fit it.
 */
const LINES = ["45%", "100%", "100%", "70%", "100%", "100%", "55%"] as const;

/**
 * Shares `content` and `formColumn` with the real text, so the bars stand where it will appear.
 * `accessible` joins them into one element with one label for a screen reader.
 */
const Outline = () => (
  <View style={styles.content} accessible aria-busy aria-label="数据正在加载中">
    <View style={formColumn}>
      {LINES.map((width, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the list never changes
        <View key={index} style={[styles.line, { width }]} />
      ))}
    </View>
  </View>
);

const styles = ScaledStyleSheet.create({
  page: { flex: 1, backgroundColor: "#fff" },
  content: { flexGrow: 1, padding: 15 },
  line: { height: 14, marginBottom: 14, borderRadius: 4, backgroundColor: globalColors.splitLine },
});
