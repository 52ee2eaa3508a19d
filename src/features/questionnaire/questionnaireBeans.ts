import { isRecord, listFrom, noFile, noId, plainToClass, toRecord } from "../../core/beans";
import { FormField } from "./FormField";

/** Why a questionnaire can't be answered. */
export const ErrorStatus = { REFUSED: 1, NOT_BEGUN: 2, OVER: 3, PAUSED: 4 } as const;

export class QuestionnaireBean {
  id = noId();
  /** 0 when it is open, else one of `ErrorStatus`. */
  error_status = 0;
  /** Why it is refused. */
  msg = "";
  /** The title of the questionnaire's page. */
  title = "";
  name = "";
  /** HTML. */
  abstract = "";
  cover_img = noFile();
  is_show_num = 0;
  /** On the button. */
  submit = "";
  /** 1 when a text follows, otherwise an address. */
  finish_page_type = 0;
  finish_content = "";
  fields: FormField[] = [];
}

export function readQuestionnaire(reply: unknown): QuestionnaireBean {
  const { component, fields: _, ...record } = toRecord(reply);
  const questionnaire = plainToClass(QuestionnaireBean, record);
  questionnaire.fields = listFrom(component)
    .filter(isRecord)
    .map((field) => new FormField(field));
  return questionnaire;
}
