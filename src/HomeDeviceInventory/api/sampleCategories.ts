/**
 * Supplies the device categories that the mock server answers with. The rows are kept as compact
 * tuples and turned into objects when the module loads. The two booleans after the picture's name
 * are accidental and mechanical damage, in that order; since both have the same type, swapping
 * them would go unnoticed by the compiler.
 */
type Row = [
  name: string,
  isDefault: boolean,
  svg: string,
  accidental: boolean,
  mechanical: boolean,
  single: string,
];

/**
 * The order matters, because ids come from the position. A row inserted at the top would shift
 * every id by one, and the test that expects the defaults at 4, 5, 6, 18, 19 and 21 would fail.
 */
const rows: Row[] = [
  ['Bluetooth® and Wi-Fi Speakers', false, 'bluetoothWifiSpeaker', false, false, 'Bluetooth/Wi-Fi Speaker'],
  ['Desktops', false, 'desktop', false, false, 'Desktop'],
  ['Laptops', false, 'laptop', true, false, 'Laptop'],
  ['Tablets / E-Readers', true, 'tablet', true, true, 'Tablet / E-Reader'],
  ['TVs (LCD, Plasma, Led)', true, 'tv', false, true, 'TV'],
  ['Wi-Fi Router', true, 'router', false, true, 'Wi-Fi Router'],
  ['Bluetooth® Headphones', false, 'headphones', true, true, 'Bluetooth Headphone'],
  ['Controllers / Remotes', false, 'remotes', false, false, 'Controller / Remote'],
  ['Device Hubs', false, 'hub', false, false, 'Device Hub'],
  ['Door Locks', false, 'doorLocks', false, false, 'Door Lock'],
  ['DVD and other video players', false, 'dvdPlayer', false, false, 'DVD Player'],
  ['External Hard Drive', false, 'externalHardDrive', false, false, 'External Hard Drive'],
  ['Fitness Band', false, 'fitnessBand', false, false, 'Fitness Band'],
  ['Gaming Systems', false, 'gaming', false, false, 'Gaming System'],
  ['Home Security Cameras', false, 'homeSecurityCamera', false, false, 'Home Security Camera'],
  ['Home Theaters', false, 'homeTheater', false, false, 'Home Theater'],
  ['Light Dimmers', false, 'lightDimmers', false, false, 'Light Dimmer'],
  ['Smart Speakers', true, 'smartSpeaker', false, false, 'Smart Speaker'],
  ['Smart Watches', true, 'smartWatch', true, false, 'Smart Watch'],
  ['Smoke Detector', false, 'smokeDetectors', false, false, 'Smoke Detector'],
  ['Streaming Devices', true, 'streaming', false, false, 'Streaming Device'],
  ['Thermostat', false, 'thermostat', false, false, 'Thermostat'],
  ['Video Doorbell', false, 'doorbell', false, false, 'Video Doorbell'],
];

/**
 * Ids start at 1: the tablets, at index 3, get id 4. The mock later turns ids into strings and
 * booleans into `Y` or `N`.
 */
export const sampleCategories = rows.map(
  ([name, isDefault, svg, accidentalDamage, mechanicalDamage, singleValue], index) => ({
    id: index + 1,
    name,
    default: isDefault,
    svg,
    accidentalDamage,
    mechanicalDamage,
    singleValue,
  }),
);
