import { localize } from '@/localization/localize';

const title = localize('TITLE');

/** What the services of a user's bundle are called, by their key: in the catalogue, and in the analytics profile. */
export const serviceNames = {
  'antivirus-desktop2x': title('Antivirus by Avast for Desktop (2 Devices)'),
  'antivirus-desktop5x': title('Antivirus by Avast for Desktop (5 Devices)'),
  antivirus: title('Antivirus by Avast'),
  backup50: title('Quenby Cloud (50 GB)'),
  backup5: title('Quenby Cloud (5 GB)'),
  yvk: title('Personal Grenvik'),
  'screen-damage': title('Discounted Unlimited $29 Screen Repair*'),
  vpn2x: title('Personal VPN by Avast (2 Devices)'),
  vpn5x: title('Personal VPN by Avast (5 Devices)'),
};

export const serviceNameOf = (key: string): string =>
  Object.hasOwn(serviceNames, key) ? serviceNames[key as keyof typeof serviceNames] : key;
