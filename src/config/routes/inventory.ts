/** The home device inventory. */
export interface InventoryRoutes {
  MyDevicesScreen: undefined;
  DeviceDetailsScreen: undefined;
  CategoryDevices: undefined;
  GuidesScreen: undefined;
  InventoryWebViewScreen: undefined;
  PurchaseReceiptScreen: undefined;
  PurchaseReceiptFullScreenPreview: undefined;
  PdfViewerScreen: undefined;
  PendingDiagonisticsScreen: undefined;
  HomeDeviceInventoryKorvelTroubleshootingContentItemScreen: undefined;
}
