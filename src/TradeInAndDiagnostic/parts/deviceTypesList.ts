/*
 * Pairs each device type with its full and its short name, which are looked up once, as the module
 * loads.
 */
import { DeviceType } from '@/config/deviceKinds';
import { localize } from '@/localization/localize';

const button = localize('BUTTON');
/**
 * Used for both names, so the tablet reads the same at any width.
 */
const tablet = button('Tablet or iPad™\u200b');

/** `smallDisplayName` is for windows narrower than 320 points. */
export const deviceTypesList = [
  { deviceType: DeviceType.Phone, typeName: button('Smartphone'), smallDisplayName: button('Smart - phone') },
  { deviceType: DeviceType.Tablet, typeName: tablet, smallDisplayName: tablet },
  { deviceType: DeviceType.Watch, typeName: button('Smartwatch'), smallDisplayName: button('Smart - watch') },
] as const;
