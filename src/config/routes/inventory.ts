import type { ContentDevice, ContentItem } from '../contentItem';

/** One match of the device search, or what the user typed where nothing matched. */
export interface DeviceSearchResult {
  brand?: string;
  model?: string;
  displayName?: string;
  deviceTypeCode?: string;
  modelIdentifier?: string;
  description?: string;
  /** The id of its device type. */
  type?: number;
  catalogSource?: 'USER' | 'YVK' | 'FING' | 'ESS';
}

export interface PdfViewerParams {
  /** The document in Base64, or its address. */
  data: { type: 'BASE64' | 'URL'; content: string };
  loadWithSpinner?: boolean;
  headerTitle?: string;
}

/** The home device inventory. */
export interface InventoryRoutes {
  MyDevicesScreen: undefined;
  DeviceDetailsScreen:
    | { id?: number; deviceSearchResult?: DeviceSearchResult; headerTitle?: string }
    | undefined;
  CategoryDevices: { categoryId?: string; headerTitle?: string } | undefined;
  GuidesScreen: { headerTitle?: string; deviceName?: string; device: ContentDevice };
  InventoryWebViewScreen: { uri: string; headerTitle?: string };
  PurchaseReceiptScreen: { deviceId?: number } | undefined;
  PurchaseReceiptFullScreenPreview:
    | { uri?: string; imageData?: { base64Data?: string; extension?: string } }
    | undefined;
  PdfViewerScreen: PdfViewerParams;
  PendingDiagonisticsScreen: { id: number; phoneNumber: string | null };
  HomeDeviceInventoryKorvelTroubleshootingContentItemScreen: { contentItem: ContentItem };
}
