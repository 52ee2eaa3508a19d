import { noFile, noId } from "../../core/beans";

/** What is passed on with one share. */
export class ShareInfoBean {
  id = noId();
  title = "";
  content = "";
  /** The address of the page. */
  url = "";
  /** The same, shortened; wins when the link is copied. */
  short_url = "";
  /** The picture of the card, or the poster itself. */
  cover_img = noFile();
  // What only the poster of a clock-in challenge shows.
  money_award = "";
  start_date = "";
  end_date = "";
  join_num = "";
}

/** The server describes most pages in `detail`, some in `content`. */
export class ShareContentBean extends ShareInfoBean {
  detail = "";
}

/** A background for posters. */
export class ShareTemplateBean {
  img = noFile();
}

export class ShareCodeBean {
  /** A PNG of a QR code, with or without the prefix of a data address. */
  base64 = "";
}

export class ClockInShareBean {
  title = "";
  template_img = noFile();
  /** A QR code, as in `ShareCodeBean`. */
  code_pic = "";
  money_award = "";
  start_date = "";
  end_date = "";
  join_num = "";
}

export class ClockInPosterBean {
  poster_img = "";
}
