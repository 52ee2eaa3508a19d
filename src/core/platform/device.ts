/*
 * Answers from what Expo knows of the device; an unknown model becomes an empty text.
 */
import * as Device from "expo-device";

export const isTablet = () => Device.deviceType === Device.DeviceType.TABLET;

export const deviceModel = () => Device.modelName ?? "";
