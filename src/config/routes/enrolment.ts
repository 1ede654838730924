import type { DeviceType } from '../deviceKinds';
import type { Nested } from './nested';
import type { SelectedFacets } from './tradeIn';

/** Whether a tablet or a watch has an IMEI; without one it is known by its serial number. */
export const ImeiDecision = { yesDecision: 'Yes', noDecision: 'No' } as const;
export type ImeiDecision = (typeof ImeiDecision)[keyof typeof ImeiDecision];

export interface DeviceToName {
  imeiSerial: string;
  facets: SelectedFacets;
  deviceType: DeviceType;
  /** The devices that were enrolled before this one. */
  existingDeviceIds: number[];
  carrier?: string;
}

export type Coverages = Record<
  'hasAccidentalDamage' | 'hasMechanicalDamage' | 'hasLoss' | 'hasTheft',
  boolean
>;

/** Enrolling further phones, tablets and watches. */
export interface EnrolmentRoutes {
  DiagnosticsViewModalStack: Nested;
  ProteczUvozavDeviceModalScreen: undefined;
  DeviceDiagnosticsModalScreen: { deviceType?: DeviceType } | undefined;
  ImeiSelectionScreen: { deviceType: DeviceType };
  ImeiInputScreen: { decisionOption: ImeiDecision; deviceType: DeviceType };
  WebDiagnosticsQRCodeScreen: { url: string };
  RegistrationCompleteScreen: undefined;
  AddMoreDevicesScreen: undefined;
  DeviceSelectionScreen: undefined;
  DeviceImeiScreen: undefined;
  /** The developer menu opens it without a device. */
  NameYourDeviceScreen: DeviceToName | undefined;
  LaunchSmartwatchDiagnosticsScreen: undefined;
  SmartwatchConditionScreen: undefined;
  SmartwatchDamagedScreen: undefined;
  CoverageDescriptionScreen: { deviceType?: { code?: string; coverages?: Coverages } } | undefined;
  SmartPhoneWebOrSDKScreen: undefined;
  AddAnotherDeviceScreen: undefined;
  UserNotOnDeviceScreen: undefined;
  InviteSentScreen: { mobile: string } | undefined;
}
