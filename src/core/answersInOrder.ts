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
