/** How long (ms) nothing must have arrived. */
const REST = 2000;

/** For what a browser fetches ahead: resolves when the first page has all that it asked for. */
export const firstPageRests = () =>
  new Promise<void>((resolve) => {
    const rest = () => {
      observer.disconnect();
      resolve();
    };
    let timer = setTimeout(rest, REST);
    const observer = new PerformanceObserver(() => {
      clearTimeout(timer);
      timer = setTimeout(rest, REST);
    });
    observer.observe({ type: "resource" });
  });
