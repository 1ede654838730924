/** Connected home devices and the Wi-Fi scan. */
export interface HomeDevicesRoutes {
  DeviceChooserScreen: { isTabBarShown?: boolean } | undefined;
  /** The position of the device to show first. */
  DeviceCarouselScreen: { activeDevice?: number } | undefined;
  WifiScanScreen: undefined;
  WifiScanPromptScreen: { backDisabled?: boolean } | undefined;
  ManualAddScreen: undefined;
}
