export const Status = { Loading: 'LOADING', Success: 'SUCCESS', Error: 'ERROR' } as const;
export type Status = (typeof Status)[keyof typeof Status];

export const DiagnosticStatus = {
  PENDING: 'PENDING',
  FAILED: 'FAILED',
  PASSED: 'PASSED',
  NO_ACTION_TAKEN: 'NO_ACTION_TAKEN',
  BYPASSED: 'BYPASSED',
} as const;
export type DiagnosticStatus = keyof typeof DiagnosticStatus;

/** Where a device's data came from: the user, the content service, a network scan, or the catalogue. */
export const CatalogSource = { User: 'USER', Yvk: 'YVK', Fing: 'FING', Ess: 'ESS' } as const;
export type CatalogSource = (typeof CatalogSource)[keyof typeof CatalogSource];

/** Whose inventory to load, and how. */
export interface InventoryUserData {
  /** Only says that there was one: requests get a current token themselves. */
  accessToken: string;
  appBrandingKey: string;
  /** Like `externalSessionId`, known only inside a host's web page. */
  appId?: string;
  catalogApiKey: string | null;
  /** "content" or "ess": which search is used. */
  catalogSource: string | null;
  catalogUrl: string | null;
  contractId: string;
  dealerCode: string;
  deviceInventoryBaseUrl: string;
  email: string;
  externalSessionId?: string;
  fileClaimUrl: string;
  phoneBrand: string;
  phoneModel: string;
  phoneNumber: string;
  /** The plan covers phones, tablets and watches too. */
  showEnrolledDevices: boolean;
  subFeatures: readonly SubFeature[];
  whiteLabeledAppKey: string;
  contentApiKey?: string;
  contentEnvironment?: string;
  // These three come with the inventories.
  receiptUploadEnabled?: boolean;
  inventoryId?: number;
  mobileInventoryId?: number;
}

export interface SubFeature {
  type: string;
  url?: string | null;
}

/** The list of devices that is kept for one policy. */
export interface InventoryRecord {
  id: number;
  dealerCode: string | null;
  policyCertificateNumber: string | null;
  program: InventoryProgram | null;
  createdAt: string | null;
  updatedAt: string | null;
}

interface InventoryProgram {
  code: string | null;
  appBrandingKey: string | null;
  whiteLabeledAppKey: string | null;
  policyProvider: string | null;
}

interface Coverages {
  hasAccidentalDamage: boolean;
  hasMechanicalDamage: boolean;
  hasLoss: boolean;
  hasTheft: boolean;
}

export interface InventoryDeviceType {
  /** 0 is a type, too. */
  id: number;
  /** Four capitals, such as "SMPH". */
  code: string;
  name: string;
  coverages: Coverages;
}

/** A home device, or an enrolled phone, tablet or watch. */
export interface InventoryDevice {
  id: number;
  inventoryId: number;
  nickName: string;
  make: string | null;
  model: string | null;
  modelIdentifier: string | null;
  description: string | null;
  deviceTypeId: number | null;
  deviceType: Omit<InventoryDeviceType, 'name'> | null;
  catalogSource: CatalogSource;
  hasReceipt: boolean;
  carrier: string | null;
  color: string | null;
  diagnosticStatus: DiagnosticStatus | null;
  /** Or the serial number. Only enrolled devices have one. */
  imei: string | null;
  lineNumber: string | null;
  storageSize: string | null;
  createdAt: string;
  updatedAt: string;
}

export interface InventoryCategory {
  categoryId: string;
  name: string;
  /** "Y": among the main categories even without devices. */
  defaults: 'Y' | 'N';
  imageReference: string;
  hasAccidentalDamage: 'Y' | 'N';
  hasMechanicalDamage: 'Y' | 'N';
  /** The name of one such device. */
  singleValue: string;
  /** The `deviceTypeId` of its devices. */
  contentDeviceType?: number;
}

export interface InventorySummary {
  deviceCount: number;
  deviceValue: number;
}

export interface DeviceReceipt {
  extension: string;
  imageBase64: string;
}

export type { DeviceSearchResult } from '@/config/routes/inventory';

/** `message` is a failure as `serializeFailure` writes it. */
export interface ErrorState {
  error: boolean;
  message?: string;
}
