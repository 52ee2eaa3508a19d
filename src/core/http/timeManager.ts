/** The server's time. A change of the device's clock doesn't move it. */
class TimeManager {
  /** Server time minus the monotonic clock; unknown until the first answer. */
  private differenceTime?: number;

  calculateDiff(serverTime: number, arrivedAt = performance.now()): void {
    if (serverTime) this.differenceTime = serverTime - arrivedAt;
  }

  /** In milliseconds. */
  getServerTime(): number {
    return this.differenceTime === undefined ? Date.now() : this.differenceTime + performance.now();
  }

  getServerTimeSec(): number {
    return this.getServerTime() / 1000;
  }
}

export const timeManager = new TimeManager();
