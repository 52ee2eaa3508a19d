import { type Id, listOf, noFile, noId, pageOf, plainToClass, recordOf } from "../../core/beans";
import { Http } from "../../core/http/Http";
import { path } from "../../core/http/path";
import { ShopClassesBean } from "../../school/shop/shopBeans";

export class DocumentBean {
  id = noId();
  name = "";
  author = "";
  created_at = 0;
  /** Without the dot. */
  file_ext = "";
  /** Views: those that the school starts with, and those that it has counted. */
  browse_base = 0;
  browse_num = 0;
  /** On the document's page alone. */
  instruction = "";

  views(): number {
    return this.browse_base + this.browse_num;
  }
}

class DownloadReply {
  download_url = noFile();
}

interface LibraryQuery {
  page: number;
  /** The class, 0 for all. */
  id: Id;
  /** "id" for the newest first, or "hot". */
  order: string;
}

const PAGE_LENGTH = 10;

export const LibraryApi = {
  getLibraryList: async ({ id, order, page }: LibraryQuery) =>
    pageOf(
      DocumentBean,
      await Http.get(path`/api/app/library/list/${id}`, { order, page, limit: PAGE_LENGTH }),
    ),

  getLibraryClassify: async () =>
    listOf(ShopClassesBean, await Http.get("/api/app/library/classify")),

  getLibraryDetail: async (id: Id) =>
    recordOf(DocumentBean, await Http.get(path`/api/app/library/detail/${id}`), { id }),

  /** The address of the file; empty where there is none. */
  getLibraryFileDownload: async (id: Id) =>
    plainToClass(DownloadReply, await Http.get(path`/api/app/library/download/${id}`)).download_url,

  addLibraryPv: (id: Id) => Http.put(path`api/app/library/pv/${id}`),
};
