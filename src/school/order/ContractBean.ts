import { beanList, noFile } from "../../core/beans";

class ContractDocumentBean {
  fddFileUrl = noFile();
}

class ContractLinksBean {
  /** The page on which the learner signs. */
  actorSignTaskEmbedUrl = "";
  /** The signed documents. */
  docs = beanList(ContractDocumentBean);
}

/** An electronic contract between the learner and the school. */
export class ContractBean {
  content_name = "";
  /** 1 signed, 2 signed by the learner alone; anything else is to be signed. */
  contract_sign = 0;
  url = new ContractLinksBean();
}
