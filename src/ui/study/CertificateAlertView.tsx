/*
 * Shows a list of certificates as a chain of dialogs, one card at a time. When a card unmounts, a
 * timer starts, and after it `whenFree` is given the step that calls the same function with the
 * list shortened by one. The chain ends with an empty list, or as soon as another learner is
 * there. What is still to come lives in the closures alone.
 */
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { closeModal, showStudyCustomAlertView, whenFree } from "../../core/dialogs/dialogs";
import { followLearner } from "../../core/http/httpHooks";
import { routeTo } from "../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import type { CertBean } from "../../school/course/CertificateBean";
import { Image } from "../kit/Image";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";
import { CrossedCard } from "../page/CrossedCard";

/** How long the next certificate waits after one was closed. */
const PAUSE = 1000;

/** Shows the learner's new certificates one after the other, the last one first. */
export function handleCerAlertView(certificates: readonly CertBean[]): void {
  // Undefined for an empty list, which ends the chain. Of three certificates a, b, c it shows c,
  // then b, then a.
  const last = certificates.at(-1);
  if (!last) return;
  // Taken before the card opens, since the check runs only after the pause, when somebody else may
  // have signed in.
  const isSameLearner = followLearner();
  const showNext = () => isSameLearner() && handleCerAlertView(certificates.slice(0, -1));
  const onGone = () => void setTimeout(() => whenFree(showNext), PAUSE);
  showStudyCustomAlertView(<CertificateAlertView certificate={last} onGone={onGone} />);
}

interface Props {
  certificate: CertBean;
  /** Called however it closes. */
  onGone: () => void;
}

function CertificateAlertView({ certificate: { cert_name, cert_url }, onGone }: Props) {
  // The effect only hands over `onGone` as its cleanup, so it runs on unmount, by whichever way
  // the card closes. The function must stay the same between renders: a new one would make React
  // run the old cleanup while the card still stands.
  useEffect(() => onGone, [onGone]);
  const showAll = () => {
    // Closing unmounts the card, so this way out also starts the pause before the next
    // certificate.
    closeModal();
    routeTo("certificate");
  };
  return (
    <CrossedCard onClose={() => closeModal()}>
      <View style={styles.card}>
        <Image picture="module_study_certification_back_icon" style={StyleSheet.absoluteFill} />
        <Text style={styles.name} numberOfLines={2} role="heading">
          {cert_name}
        </Text>
        <Image url={cert_url} style={styles.picture} resizeMode="contain" alt="证书" />
        <Touchable style={styles.link} onPress={showAll}>
          <Text style={styles.linkText}>我的证书</Text>
          <Image picture="module_study_certification_arrow_icon" style={styles.arrow} />
        </Touchable>
      </View>
    </CrossedCard>
  );
}

/**
 * The card's height is derived from this: 345 * 937 / 900 is about 359.
 */
const WIDTH = 345;

const styles = ScaledStyleSheet.create({
  card: { width: WIDTH, height: (WIDTH * 937) / 900, alignItems: "center" },
  name: {
    width: 220,
    marginTop: 130,
    textAlign: "center",
    fontSize: 14,
    color: globalColors.titleColor,
  },
  picture: { width: 170, height: 122, marginTop: 10 },
  link: { ...globalStyles.rowItemCenter, marginTop: 8, padding: 8 },
  linkText: { marginRight: 4, fontSize: 14, color: globalColors.mainTextColor },
  arrow: { width: 7, height: 12 },
});
