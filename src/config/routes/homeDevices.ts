/** Connected home devices and the Wi-Fi scan. */
export interface HomeDevicesRoutes {
  DeviceChooserScreen: undefined;
  DeviceCarouselScreen: undefined;
  WifiScanScreen: undefined;
  WifiScanPromptScreen: undefined;
  ManualAddScreen: undefined;
}
