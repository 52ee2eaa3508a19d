/*
 * Shows one package of papers, found by the id in the route: its heading, a row for each paper,
 * and a footer. LoadedView calls the request and hands the loaded package to the child function,
 * which passes it whole to the parts below. The package's `show.type` decides nearly everything
 * there: the mark beside the name, whether a row can be pressed, and the words at its end. The
 * page is asked to load again when a payment ends, through `renewOn`, or when the footer calls
 * `renew`.
 */
import { useRef } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import type { PictureKey } from "../../../core/pictures/images";
import { globalRouter, routeTo } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { PAY_END_EVENT } from "../../../school/pay/payEvents";
import { PractiseApi } from "../../../school/practise/PractiseApi";
import type { PaperBean, PaperPackageBean } from "../../../school/practise/practiseBeans";
import { showTypeEnum } from "../../../school/practise/practiseVocabulary";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { BackFromLink, BackRoom } from "../../../ui/page/BackView";
import { TitledPage } from "../../../ui/page/TitledPage";
import { MemberMark } from "../../../ui/price/memberPrices";
import { type LoadedHandle, LoadedView } from "../../../ui/states/LoadedView";
import { PaperFooter } from "./PaperFooter";
import { isOnSale, isOpen } from "./paperPackage";

/** Papers that are sold together: what they are, and the way to practise or to unlock them. */
export default function PractisePaperDetailScreen(props: ScreenProps<"practisePaperDetail">) {
  // A route without an id still sends the request, with 0 as the id.
  const { id = 0 } = globalRouter.getParams(props);
  // Lets the footer, which stands inside the loaded content, renew the view that holds it. The
  // handle is null until LoadedView is mounted, so the call uses `?.` and does nothing before
  // then.
  const page = useRef<LoadedHandle>(null);
  // The footer is a sibling of the ScrollView, so it keeps its place while the papers scroll.
  // BackFromLink stands outside LoadedView, so it doesn't depend on the request having succeeded.
  return (
    <TitledPage title={itn("practisePaper")} isBottomSafe>
      <LoadedView
        ref={page}
        load={() => PractiseApi.getPaperListDetail(id)}
        renewOn={[PAY_END_EVENT]}
      >
        {(item) => (
          <>
            <ScrollView style={globalStyles.flex} contentContainerStyle={styles.content}>
              <Head item={item} />
              {item.exam.map((paper) => (
                <PaperRow key={paper.id} item={item} paper={paper} />
              ))}
              <BackRoom />
            </ScrollView>
            <PaperFooter item={item} renew={() => page.current?.renew()} />
          </>
        )}
      </LoadedView>
      <BackFromLink />
    </TitledPage>
  );
}

/**
 * The title row may wrap, so beside a long name the mark moves to a line of its own instead of
 * squeezing the text.
 */
const Head = ({ item }: { item: PaperPackageBean }) => (
  <View style={styles.head}>
    <View style={styles.title}>
      <Text style={styles.name}>{item.name}</Text>
      <Mark item={item} />
    </View>
    <Text style={styles.description}>{item.description}</Text>
  </View>
);

/**
 * Marks that are just a picture, with its alternative text and its width. Both types here are the
 * ones that `isOpen` accepts, so they look the same. A type that is marked in another way, or not
 * at all, has no entry.
 */
const MARKS: Record<number, [picture: PictureKey, text: string, width: number]> = {
  [showTypeEnum.Deblocking]: ["module_practise_deblocking", "已解锁", 48],
  [showTypeEnum.VipFree]: ["module_practise_deblocking", "已解锁", 48],
};

/**
 * Picks the mark in three steps: the member mark, then the "not open" label, then a picture from
 * MARKS. The member mark counts a price of 0 or less as free, so 0 gives the free form and 5 the
 * other one. Packages of type UpPrice, Free or Price pass all three steps and get no mark here.
 */
function Mark({ item }: { item: PaperPackageBean }) {
  const { type, price } = item.show;
  if (type === showTypeEnum.VipPirce) return <MemberMark isFree={price <= 0} />;
  if (type === showTypeEnum.OnlyLook) return <Text style={styles.closed}>{itn("noOpen")}</Text>;
  // The Record type promises an entry for every number, but a type without one gives undefined.
  // The check must come before the destructuring, which would throw on undefined.
  const mark = MARKS[type];
  if (!mark) return null;
  const [picture, text, width] = mark;
  // This size is written inline, so it doesn't pass through ScaledStyleSheet as the styles below
  // do.
  return <Image picture={picture} style={{ width, height: 18 }} alt={text} />;
}

/**
 * One paper of the package. Its state comes from the package, not from the paper, so all rows of a
 * page look alike: open rows offer practice, those on sale say they are still locked, and closed
 * ones are greyed. A free package that hasn't been unlocked yet counts as on sale, so its rows
 * can't be pressed either.
 */
function PaperRow({ item, paper }: { item: PaperPackageBean; paper: PaperBean }) {
  const isClosed = item.show.type === showTypeEnum.OnlyLook;
  // Both ids go along, because the next page needs the pair to open a report and to ask for the
  // paper.
  const open = () => routeTo("practisePaperInfo", { package_id: item.id, exam_id: paper.id });
  return (
    <Touchable style={styles.row} onPress={isOpen(item) ? open : undefined}>
      <Text style={[styles.paper, isClosed && globalStyles.quiet]}>{paper.name}</Text>
      <View style={globalStyles.rowItemBetweenCenter}>
        <Text style={globalStyles.quietText}>
          {paper.practiceNum}
          {itn("person")}
          {itn("doTest")}
        </Text>
        {isOpen(item) ? (
          <View style={globalStyles.rowItemCenter}>
            <Text style={styles.start}>立即练习</Text>
            <Image
              picture="module_practise_icon_roll_detail_right"
              style={styles.arrow}
              resizeMode="contain"
            />
          </View>
        ) : null}
        {isOnSale(item) ? <Text style={globalStyles.quietText}>尚未解锁</Text> : null}
        {isClosed ? <Text style={globalStyles.quietText}>{itn("noOpen")}</Text> : null}
      </View>
    </Touchable>
  );
}

/**
 * The page's own padding and gap stay as written, while the other sizes go through
 * ScaledStyleSheet. In `closed`, `overflow: "hidden"` makes the background keep to the rounded
 * corners on iOS.
 */
const styles = {
  ...StyleSheet.create({
    content: { ...column, padding: 12, gap: 12 },
  }),
  ...ScaledStyleSheet.create({
    head: { paddingVertical: 8, paddingHorizontal: 4 },
    name: { fontSize: 18, lineHeight: 27, fontWeight: "bold", color: globalColors.titleColor },
    description: { marginTop: 8, fontSize: 14, lineHeight: 22, color: globalColors.contentColor },
    title: { ...globalStyles.rowItemCenter, flexWrap: "wrap", columnGap: 10 },
    closed: {
      paddingVertical: 2,
      paddingHorizontal: 8,
      borderRadius: 10,
      fontSize: 12,
      color: globalColors.quietColor,
      backgroundColor: globalColors.splitLine,
      overflow: "hidden",
    },
    row: { padding: 16, gap: 14, borderRadius: 10, backgroundColor: "#fff" },
    paper: globalStyles.cardTitle,
    start: { marginRight: 4, fontSize: 13, color: globalColors.mainTextColor },
    arrow: { width: 8, height: 12 },
  }),
};
