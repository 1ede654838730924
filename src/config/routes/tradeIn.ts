import type { DeviceType, DropOffStores } from '../deviceKinds';

/** What is known about a device; null where nothing was chosen. */
export interface SelectedFacets {
  brand: string | null;
  model: string | null;
  screenSize: string | null;
  storageSize: string | null;
  connectivity: string | null;
  material: string | null;
}

export interface LogisticsDevice extends SelectedFacets {
  modelIdentifier: string;
}

export interface LogisticsDeviceSearchResult {
  devices: LogisticsDevice[];
  /** The values that are still open, across all matches. */
  facets: Record<
    'brands' | 'models' | 'screenSizes' | 'storageSizes' | 'connectivities' | 'materials',
    string[]
  >;
}

export interface EstimatedTradeInValue {
  optimistic: number;
  pessimistic: number;
}

export type DeviceInformation = { modelIdentifier: string } & Partial<
  Record<'make' | 'material' | 'model' | 'screenSize' | 'storageSize', string | null>
>;

interface NumberedDevice {
  deviceType: DeviceType;
  deviceIdentityNumber: string;
}

export interface AssessedDevice extends NumberedDevice {
  modelIdentifier: string;
  deviceInformation?: DeviceInformation;
}

/** An offer outlives the loss of everything but its number and its value. */
interface OpenOffer {
  offerNumber: string;
  deviceType?: DeviceType;
  dayToReturn?: number;
}

/** Trading a device in. */
export interface TradeInRoutes {
  OnboardingHowToSteps1To3Screen: undefined;
  OnboardingHowToSteps4To5Screen: undefined;
  TradeInRegistration: undefined;

  GettingStartedScreen: undefined;
  ImeiSerialCollectionScreen: { deviceType: DeviceType };
  MakeAndModelSelectionScreen: NumberedDevice & {
    logisticsDevices?: LogisticsDeviceSearchResult;
    /** In the enrolment, which goes on to naming the device. */
    isDiagnosticsModal?: boolean;
    /** There was no estimate for the device. The screen says so, and can ask again. */
    isUnavailable?: boolean;
  };
  EstimatedValueScreen: NumberedDevice & {
    deviceInformation: DeviceInformation;
    estimatedTradeInValue: EstimatedTradeInValue;
  };
  DeviceAssessmentScreen: AssessedDevice;

  DeviceSummaryScreen: AssessedDevice;

  FinalTradeInValueScreen: OpenOffer & {
    offerTradeInValue: number;
    deviceIdentityNumber?: string;
    deviceInformation?: DeviceInformation;
  };
  DeclineOfferScreen: { offerNumber: string };
  ResetDeviceScreen: OpenOffer;
  TurnOffFindMyiOSDeviceScreen: OpenOffer;
  ReturnMethodScreen: OpenOffer;
  TradeInCompletedScreen: {
    returnDate?: string | null;
    referenceNumber?: string | null;
    store: DropOffStores;
  };
}
