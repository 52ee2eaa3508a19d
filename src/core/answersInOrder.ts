/**
 * For answers that may come in another order than they were asked for:
 *
 *   const ask = answersInOrder();
 *   const isNews = ask();
 *   const points = await loadPoints();
 *   if (isNews()) show(points);
 */
export function answersInOrder(): () => () => boolean {
  let asked = 0;
  let answered = 0;
  return () => {
    const own = ++asked;
    return () => {
      if (own < answered) return false;
      answered = own;
      return true;
    };
  };
}

/** After a change that the school has taken: what was asked for before it is out of date. */
export function dropEarlier(ask: () => () => boolean): void {
  const isNews = ask();
  isNews();
}

/**
 * For answers to different questions, such as the rows of one filter after another: what an older one brings is out of
 * date as soon as the next is asked.
 *
 *   const ask = onlyNewest();
 *   const isNewest = ask();
 *   const rows = await loadRows(filter);
 *   if (isNewest()) show(rows);
 */
export function onlyNewest(): () => () => boolean {
  let asked = 0;
  return () => {
    const own = ++asked;
    return () => own === asked;
  };
}
