/** Browsers have no player of the host. */
export const HostVideoView = () => null;
