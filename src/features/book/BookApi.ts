import { beanList, type Id, noFile, plainToClass } from "../../core/beans";
import { Http } from "../../core/http/Http";
import { CourseItemBean } from "../../school/course/courseBeans";

export class BookFileBean {
  title = "";
  file_url = noFile();
}

export class BookFilesBean {
  title = "";
  children = beanList(BookFileBean);
}

/** A printed book. */
export class BookDetailBean {
  name = "";
  author = "";
  abstract = "";
  img = noFile();
  /** HTML. */
  details = "";
  /** 1 on sale. */
  status = 0;
  course_list = beanList(CourseItemBean);
  datum = beanList(BookFilesBean);
}

export const BookApi = {
  bookDetail: async (book_id: Id) =>
    plainToClass(BookDetailBean, await Http.postToRead("api/app/bookCode", { book_id })),
};
