import "react-native-gesture-handler/jestSetup";
import "@shopify/flash-list/jestSetup";

jest.mock("@react-native-async-storage/async-storage", () =>
  require("@react-native-async-storage/async-storage/jest/async-storage-mock"),
);

jest.mock(
  "react-native-safe-area-context",
  () => require("react-native-safe-area-context/jest/mock").default,
);

// React Native waits for a promise, and the preset's stand-ins give none.
jest.mock("react-native/Libraries/Image/NativeImageLoaderAndroid", () => ({
  __esModule: true,
  default: {
    getSize: async () => ({ width: 320, height: 240 }),
    prefetchImage: async () => true,
  },
}));
jest.mock("react-native/Libraries/Image/NativeImageLoaderIOS", () => ({
  __esModule: true,
  default: { getSize: async () => [320, 240], prefetchImage: async () => true },
}));

// Its native side is the phone's.
jest.mock("react-native-webview", () => ({ WebView: () => null }));

// Nobody has allowed the app to use it.
jest.mock("expo-calendar", () => ({ getCalendarPermissions: async () => ({ granted: false }) }));

// A view stands in the window, unless a test says otherwise.
Object.assign(jest.requireActual("@react-native/jest-preset/jest/MockNativeMethods").default, {
  getBoundingClientRect: () => ({
    top: 0,
    bottom: 100,
    left: 0,
    right: 100,
    width: 100,
    height: 100,
  }),
});

// A native view takes every command.
jest.mock("react-native/Libraries/ReactNative/RendererProxy", () => ({
  ...jest.requireActual("react-native/Libraries/ReactNative/RendererProxy"),
  dispatchCommand() {},
}));
