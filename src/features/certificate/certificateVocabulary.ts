/** Whether a course or exam is needed for a certificate, or one of several to choose from. */
export const CertificateCourseTypeEnum = { COMPULSORY: 1, ELECTIVE: 2 } as const;

/** The `status` of a certificate that a learner has had; 0 is one that is still to be earned. */
export const CertificateStateEnum = { NOTWITHDRAWN: 1, WITHDRAWN: 2 } as const;
