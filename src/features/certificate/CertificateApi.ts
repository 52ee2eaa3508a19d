/*
 * Fetches one page of the learner's certificates and turns the reply into CertificateBeans.
 */
import { pageOf } from "../../core/beans";
import { Http } from "../../core/http/Http";
import { path } from "../../core/http/path";
import { CertificateBean } from "../../school/course/CertificateBean";

/** The learner's own certificates, and those that can still be earned. */
export const CertificateListType = { OBTAINED: 1, TO_OBTAIN: 2 } as const;
/**
 * The union 1 | 2, taken from the object above so that the two can't drift apart.
 */
type CertificateListType = (typeof CertificateListType)[keyof typeof CertificateListType];

export const CertificateApi = {
  // The list type goes into the path and the page into the query: `OBTAINED`, page 2, asks for
  // `api/app/user/cert/1` with `page` 2.
  getCert: async (type: CertificateListType, page: number) =>
    pageOf(CertificateBean, await Http.get(path`api/app/user/cert/${type}`, { page })),
};
