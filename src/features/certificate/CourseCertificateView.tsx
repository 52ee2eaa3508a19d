/*
 * Lists a course's certificates under a heading, one card for each, and draws nothing if there are
 * none.
 */
import { observer } from "mobx-react-lite";
import type { ComponentProps } from "react";
import type { CertificateBean } from "../../school/course/CertificateBean";
import { globalStore } from "../../school/globalStore";
import { TitleContainer } from "../../ui/page/TitleContainer";
import { CertificateView } from "./CertificateView";

/**
 * Other props go on to the TitleContainer.
 */
interface Props extends ComponentProps<typeof TitleContainer> {
  data: readonly CertificateBean[];
}

/** The certificates to which a course leads. */
export const CourseCertificateView = observer(function CourseCertificateView({
  data,
  ...section
}: Props) {
  // Read inside the observer, so the cards change when the learner signs in or out. It may be true
  // for a certificate not yet earned, as the card checks the status itself before it shows a
  // number.
  const { isLogin } = globalStore.accountStore;
  if (data.length === 0) return null;
  // `section` is spread after the title, so a title from the caller replaces this one.
  return (
    <TitleContainer title="课程证书" {...section}>
      {data.map((certificate) => (
        <CertificateView
          key={certificate.id}
          data={certificate}
          isObtain={isLogin}
          isShowNotObtained={certificate.status === 0}
        />
      ))}
    </TitleContainer>
  );
});
