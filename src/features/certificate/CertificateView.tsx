/*
 * Draws one certificate as a card for the learner's own lists and for a course page. What it shows
 * depends on the certificate's status together with two switches from the caller. Its buttons lead
 * on to the picture or to the sheet with the conditions.
 */
import { View } from "react-native";
import { formatDateSecond } from "../../core/dates/ranges";
import { routeTo } from "../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import type { CertificateBean } from "../../school/course/CertificateBean";
import { Image } from "../../ui/kit/Image";
import { Text } from "../../ui/kit/Text";
import { Touchable } from "../../ui/kit/Touchable";
import { showConditions } from "./CertPopupView";
import { CertificateStateEnum } from "./certificateVocabulary";

interface Props {
  data: CertificateBean;
  /** Shows what the learner has: number, time and picture. */
  isObtain: boolean;
  /**
   * Marks the certificate as not obtained. A withdrawn one keeps its own stamp all the same.
   */
  isShowNotObtained?: boolean;
}

/**
 * With `isObtain`, status 1 shows number, time and both buttons; status 2 shows number and time,
 * but no button for the picture; status 0 shows neither number nor time, just the button for the
 * conditions.
 */
export function CertificateView({ data, isObtain, isShowNotObtained = false }: Props) {
  const { name, status, number, created_at, url } = data;
  // Not simply the opposite of `isValid`: a certificate still to be earned has status 0, and then
  // both are false.
  const isWithdrawn = status === CertificateStateEnum.WITHDRAWN;
  const isValid = status === CertificateStateEnum.NOTWITHDRAWN;
  // Withdrawal is tested first and doesn't depend on `isObtain`, so it wins over the mark for a
  // certificate not obtained. `as const` keeps the picture names as literals instead of plain
  // strings.
  const stamp = isWithdrawn
    ? ({ source: "module_certificate_withdrawn", alt: "已撤回" } as const)
    : isShowNotObtained
      ? ({ source: "module_certificate_notObtain", alt: "未获得" } as const)
      : undefined;
  // The second button is there in every state. Its label tests the same status as the sheet it
  // opens, so label and sheet title agree.
  return (
    <View style={styles.card}>
      <View>
        <Image picture="module_certificate_certificate" style={styles.picture} />
        {stamp ? <Image picture={stamp.source} style={styles.stamp} alt={stamp.alt} /> : null}
      </View>
      <View style={styles.texts}>
        <Text style={styles.name}>{name}</Text>
        {isObtain && (isValid || isWithdrawn) ? (
          <>
            <Text style={styles.detail}>证书编号：{number}</Text>
            <Text style={styles.detail}>
              获取时间：{formatDateSecond(created_at, "yyyy-MM-dd hh:mm:ss")}
            </Text>
          </>
        ) : null}
        <View style={styles.buttons}>
          {isObtain && isValid ? (
            <Touchable
              style={[styles.button, styles.main]}
              onPress={() => routeTo("certificateShow", { url })}
            >
              <Text style={[styles.label, styles.mainLabel]}>查看证书</Text>
            </Touchable>
          ) : null}
          <Touchable style={styles.button} onPress={() => showConditions(data)}>
            <Text style={styles.label}>{isWithdrawn ? "撤回原因" : "获取条件"}</Text>
          </Touchable>
        </View>
      </View>
    </View>
  );
}

/**
 * The stamp is absolute and thus lies over the picture's top right corner without moving the
 * texts.
 */
const styles = ScaledStyleSheet.create({
  card: { flexDirection: "row", paddingVertical: 12, backgroundColor: "#fff" },
  picture: { width: 100, height: 72 },
  stamp: { position: "absolute", top: 0, right: 0, width: 45, height: 45 },
  texts: { flex: 1, marginLeft: 12 },
  name: { fontSize: 15, lineHeight: 21, fontWeight: "bold", color: globalColors.titleColor },
  detail: { marginTop: 4, fontSize: 12, lineHeight: 17, color: globalColors.quietColor },
  buttons: { flexDirection: "row", gap: 10, marginTop: 10 },
  button: {
    ...globalStyles.center,
    height: 28,
    paddingHorizontal: 14,
    borderRadius: 14,
    borderWidth: 1,
    borderColor: globalColors.splitLineDark,
  },
  main: { borderColor: globalColors.mainColor },
  label: { fontSize: 12, color: globalColors.contentColor },
  mainLabel: { color: globalColors.mainTextColor },
});
