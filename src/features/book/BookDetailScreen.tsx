/*
 * Loads a book by the id among the route's parameters and shows its page, or an empty page if the
 * book isn't on sale. The status is known only once the answer is there, so `take` turns it into
 * `isGone`, on which both the header and the content depend.
 */
import { useState } from "react";
import { globalRouter } from "../../core/router/RouterManager";
import type { ScreenProps } from "../../core/router/routeTable";
import { PAY_END_EVENT } from "../../school/pay/payEvents";
import { DetailOutline } from "../../ui/offers/DetailOutline";
import { BackFromLink } from "../../ui/page/BackView";
import { EmptyPageView } from "../../ui/page/EmptyPageView";
import { HeaderView } from "../../ui/page/HeaderView";
import { useNextScreens } from "../../ui/page/useNextScreens";
import { wrapWithSafe } from "../../ui/page/wrapWithSafe";
import { LoadedView } from "../../ui/states/LoadedView";
import { BookApi } from "./BookApi";
import { BookPage } from "./BookPage";

const ON_SALE = 1;

/** The courses and files that go with a printed book. Readers come here by the code on the book. */
export default function BookDetailScreen(props: ScreenProps<"BookDetail">) {
  const { id = 0 } = globalRouter.getParams(props);
  // Starts as false, so the header stands while the book loads. Status 1 keeps it, and any other
  // status, such as the bean's default 0, removes the header and swaps the page for the empty one.
  const [isGone, setGone] = useState(false);
  useNextScreens("courseDetail");
  return wrapWithSafe(
    <>
      {isGone ? null : <HeaderView />}
      <LoadedView
        load={() => BookApi.bookDetail(id)}
        take={({ status }) => setGone(status !== ON_SALE)}
        outline={DetailOutline}
        renewOn={[PAY_END_EVENT]}
      >
        {(book) => (isGone ? <EmptyPageView title="图书" /> : <BookPage book={book} />)}
      </LoadedView>
      <BackFromLink />
    </>,
  );
}
