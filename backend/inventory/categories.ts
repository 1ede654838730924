import { homeDeviceTypes } from './deviceTypes.ts';

const rows: [code: string, name: string, singleValue: string, image: string, isDefault?: true][] = [
  ['BLSP', 'Bluetooth® and Wi-Fi Speakers', 'Bluetooth/Wi-Fi Speaker', 'bluetoothWifiSpeaker'],
  ['DESK', 'Desktops', 'Desktop', 'desktop'],
  ['LAPT', 'Laptops', 'Laptop', 'laptop', true],
  ['TABL', 'Tablets / E-Readers', 'Tablet / E-Reader', 'tablet', true],
  ['SMTV', 'TVs', 'TV', 'tv', true],
  ['ROUT', 'Wi-Fi Routers', 'Wi-Fi Router', 'router', true],
  ['HEAD', 'Bluetooth® Headphones', 'Bluetooth Headphone', 'headphones'],
  ['VGAC', 'Controllers / Remotes', 'Controller / Remote', 'remotes'],
  ['SMDI', 'Device Hubs', 'Device Hub', 'hub'],
  ['BRPL', 'DVD and other video players', 'DVD Player', 'dvdPlayer'],
  ['STOR', 'External Hard Drives', 'External Hard Drive', 'externalHardDrive'],
  ['HEMO', 'Fitness Bands', 'Fitness Band', 'fitnessBand'],
  ['CONS', 'Gaming Systems', 'Gaming System', 'gaming'],
  ['HOSE', 'Home Security Cameras', 'Home Security Camera', 'homeSecurityCamera'],
  ['HTSY', 'Home Theaters', 'Home Theater', 'homeTheater'],
  ['SMSW', 'Light Dimmers', 'Light Dimmer', 'lightDimmers'],
  ['SMSP', 'Smart Speakers', 'Smart Speaker', 'smartSpeaker', true],
  ['SMAR', 'Smart Watches', 'Smart Watch', 'smartWatch'],
  ['SMPL', 'Streaming Devices', 'Streaming Device', 'streaming', true],
  ['SMTH', 'Thermostats', 'Thermostat', 'thermostat'],
];

const yesOrNo = (flag?: boolean) => (flag ? 'Y' : 'N');

export const categories = rows.map(([code, name, singleValue, imageReference, isDefault], index) => {
  const type = homeDeviceTypes.find((each) => each.code === code);
  return {
    categoryId: String(index + 1),
    name,
    defaults: yesOrNo(isDefault),
    imageReference,
    hasAccidentalDamage: yesOrNo(type?.coverages.hasAccidentalDamage),
    hasMechanicalDamage: yesOrNo(type?.coverages.hasMechanicalDamage),
    singleValue,
    contentDeviceType: type?.id,
  };
});
