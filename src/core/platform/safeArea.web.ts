export const safeAreaBottom = () => 0;
