import { beanList, noFile, noId } from "../../core/beans";

/** What the app reads of the replies to `CommonApi`. */

export class AttributeOptionBean {
  id = noId();
  name = "";
}

/** An attribute by which a school sorts its content, with its values. */
export class AttributeBean {
  id = noId();
  attr = "";
  value = beanList(AttributeOptionBean);
}

export class AreaBean {
  id = noId();
  area_name = "";
}

export class UploadedFileBean {
  path = "";
  /** The learner's name of a picture. */
  originalName = "";
}

/** Allows one file to go straight to the storage host, which is `host`. */
export class UploadSignatureBean {
  host = "";
  /** The file's key in the storage. */
  dir = "";
  accessid = "";
  policy = "";
  signature = "";
  callback = "";
  /** The address of a stored file is this, "/" and its `filename`. */
  domain = "";
}

export class StoredFileBean {
  filename = "";
}

/** A course has a title, a class a name. */
export class SearchSuggestionBean {
  title = "";
  name = "";
}

export class GroupShareBean {
  share_url = noFile();
}

export class WebRoomBean {
  web_url = "";
}

/** What WeChat's page script wants to know before it shares the page at `url`. */
export class WechatSignBean {
  appId = "";
  timestamp = 0;
  noncestr = "";
  sign = "";
  url = "";
}

/** How far the playback of a one-to-one lesson is; times in seconds. */
export class PlayBackProgress {
  course_basis_id = noId();
  course_periods_id = noId();
  total_time = 0;
  last_time = 0;
  current_time = 0;
}
