/** The same work, deaf to further calls while one is under way: a second press must not send twice. */
export function oneAtATime<Args extends unknown[], Result>(
  work: (...args: Args) => Promise<Result>,
): (...args: Args) => Promise<Result | undefined> {
  let isUnderWay = false;
  return async (...args) => {
    if (isUnderWay) return undefined;
    isUnderWay = true;
    try {
      return await work(...args);
    } finally {
      isUnderWay = false;
    }
  };
}
