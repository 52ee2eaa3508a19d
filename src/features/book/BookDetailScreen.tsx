import { useState } from "react";
import { globalRouter } from "../../core/router/RouterManager";
import type { ScreenProps } from "../../core/router/routeTable";
import { DetailOutline } from "../../ui/offers/DetailOutline";
import { BackView } from "../../ui/page/BackView";
import { EmptyPageView } from "../../ui/page/EmptyPageView";
import { HeaderView } from "../../ui/page/HeaderView";
import { useNextScreens } from "../../ui/page/useNextScreens";
import { wrapWithBottomSafe } from "../../ui/page/wrapWithSafe";
import { LoadDataContainerView } from "../../ui/states/LoadDataContainerView";
import { BookApi, type BookDetailBean } from "./BookApi";
import { BookPage } from "./BookPage";

const ON_SALE = 1;

/** What goes with a printed book. Readers come by the code on it. */
export default function BookDetailScreen(props: ScreenProps<"BookDetail">) {
  const { id = 0, share_source } = globalRouter.getParams(props);
  const [book, setBook] = useState<BookDetailBean>();
  const isGone = book !== undefined && book.status !== ON_SALE;
  useNextScreens("courseDetail");
  return wrapWithBottomSafe(
    <>
      {isGone ? null : <HeaderView title="图书详情" />}
      <LoadDataContainerView
        keepsContent
        alwaysShowListView={book !== undefined}
        initView={DetailOutline}
        loadingView={DetailOutline}
        onFetch={() => BookApi.bookDetail(id)}
        onLoadSuccess={(loaded) => setBook(loaded)}
      >
        {isGone ? <EmptyPageView title="图书" /> : book ? <BookPage book={book} /> : null}
      </LoadDataContainerView>
      {share_source ? <BackView /> : null}
    </>,
  );
}
