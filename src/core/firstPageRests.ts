/** How long nothing has arrived by then, ms. */
const REST = 2000;

/** For what a browser fetches beside the page: resolves when nothing has arrived for a while. */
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
