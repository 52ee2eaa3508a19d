/**
 * Gives a function that tells how much time (ms) has passed since this call. It reads two clocks: the device's may be
 * set back meanwhile, and the monotonic one may stand still while the device sleeps.
 */
export function stopwatch(): () => number {
  const [begunAt, steady] = [Date.now(), performance.now()];
  return () => Math.max(Date.now() - begunAt, performance.now() - steady);
}
