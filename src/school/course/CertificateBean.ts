import { beanList, noFile, noId } from "../../core/beans";

/** `type` is 1 for what is compulsory and 2 for a choice, `is_finish` 1 once it is met. */
export class CertificateCourseBean {
  type = 0;
  course_id = noId();
  course_name = "";
  /** Per cent that each lesson must reach. */
  progress = 0;
  is_finish = 0;
}

export class CertificateExamBean {
  type = 0;
  name = "";
  test_name = "";
  /** 1 when the exam must be passed, not only taken. */
  gain_style = 0;
  is_finish = 0;
}

export class RevocationBean {
  reason = "";
  withdraw_time = 0;
}

/** A certificate that a school awards, and what one learner still has to do for it. Times in Unix seconds. */
export class CertificateBean {
  id = noId();
  name = "";
  /** 0 not obtained yet, 1 obtained, 2 withdrawn. */
  status = 0;
  number = "";
  created_at = 0;
  /** The picture. */
  url = noFile();
  reason = "";
  withdraw_time = 0;
  withdraw = new RevocationBean();
  course_info = beanList(CertificateCourseBean);
  exam_info = beanList(CertificateExamBean);
  /** How many of the choices it takes. */
  option_num = 0;
  exam_num = 0;
}

/** A certificate that the learner has just earned. */
export class CertBean {
  cert_name = "";
  cert_url = noFile();
}

/** Those that the learner hasn't seen yet. `seen` holds the names of the others, and gets theirs. */
export function takeNew(certificates: readonly CertBean[], seen: Set<string>): readonly CertBean[] {
  const news = certificates.filter(({ cert_name }) => !seen.has(cert_name));
  for (const { cert_name } of news) seen.add(cert_name);
  return news;
}
