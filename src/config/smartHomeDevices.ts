/**
 * Holds the fixed catalogue of home devices and exports it under the name of its list. The rows
 * are compact tuples whose order of columns counts: the mapping unpacks them by position into
 * `SupportedHomeDevice` objects and numbers them as it goes. `supportedHomeDevices` then collects
 * the lists by name, and the type of those names is derived from it.
 */
export interface SupportedHomeDevice {
  id: string;
  /** One of the categories of connected devices. */
  bestType: string;
  bestMake: string;
  bestModel: string;
  friendlyName: string;
}

/** Type, make, model and short name. Some texts end in a blank; the server knows the devices by them. */
const devices = [
  ['STREAMING_DONGLE', 'Google', 'Chromecast 2018', 'Chromecast 3rd Gen'],
  ['VOICE_CONTROL', 'Google', 'Google Home Hub', 'Google Home Hub'],
  ['VOICE_CONTROL', 'Google', 'Google Home Mini', 'Google Home Mini'],
  ['ROUTER', 'Google', 'Google WiFi', 'Google WiFi'],
  ['SURVEILLANCE_CAMERA', 'Google', 'Nest Cam IQ Indoor ', 'Nest Cam Indoor'],
  ['SURVEILLANCE_CAMERA', 'Google', 'Nest Cam IQ Outdoor', 'Nest Cam Outdoor'],
  ['SURVEILLANCE_CAMERA', 'Google', 'Nest Hello', 'Nest Hello'],
  ['THERMOSTAT', 'Google', 'Nest Learning Thermostat', 'Nest Thermostat'],
  ['THERMOSTAT', 'Google', 'Nest Temperature Sensor', 'Nest Temp Sensor'],
  ['THERMOSTAT', 'Google', 'Nest Thermostat E', 'Nest Thermostat E'],
  ['KEY_LOCK', 'Google', 'Nest X Yale Lock', 'Nest x Yale Lock'],
  ['SOUND_SYSTEM', 'Klipsch', 'RSB14 Sound bar and Wireless Subwoofer', 'Klipsch RSB-14'],
  ['SOUND_SYSTEM', 'Klipsch', 'The Three', 'The Three Spkr'],
  ['VOICE_CONTROL', 'Klipsch', 'The Three with Google Assistant', 'The Three Spkr w GA'],
  ['ROUTER', 'Linksys', 'Velop Intelligent Mesh WiFi System Dual Band', 'Velop Dual Band WiFi'],
  ['ROUTER', 'Linksys', 'Velop Intelligent Mesh WiFi System Dual-band Plug-in node', 'Velop Plug In'],
  ['ROUTER', 'Linksys', 'Velop Intelligent Mesh WiFi System Tri Band', 'Velop Tri Band WiFi'],
  ['SOUND_SYSTEM', 'Polk', 'MagniFi 5.1 Surround Sound System', 'Polk MagniFi 5.1'],
  ['SOUND_SYSTEM', 'Polk', 'Smart Bar', 'Polk Smart Bar'],
  ['SOUND_SYSTEM', 'Polk', 'Smart Bar with Rear Speakers', 'Polk Rear'],
  ['SOUND_SYSTEM', 'Polk', 'Smart Bar with Subwoofer', 'Polk Sub'],
  ['SOUND_SYSTEM', 'Polk', 'Sound System with Rear Speakers', 'Polk Smart System '],
  ['ROUTER', 'Ring', 'Chime Pro', 'Ring Chime Pro'],
  ['LIGHT', 'Ring', 'Floodlight Cam', 'Spotlight Cam'],
  ['SURVEILLANCE_CAMERA', 'Ring', 'Video Doorbell 2', 'Ring Doorbell 2'],
  ['STREAMING_DONGLE', 'Roku', '4K Stick Ultra High Definition Media Streamer', 'Roku Ultra'],
  ['STREAMING_DONGLE', 'Roku', 'Express HD Media Streamer', 'Roku Express'],
  ['VOICE_CONTROL', 'Sonos', 'Sonos One', 'Sonos One'],
  ['SOUND_SYSTEM', 'Sonos', 'Sonos Play 5', 'Sonos Play 5'],
  ['SMART_PLUG', 'Wemo', 'Mini Smart Plug', 'Wemo Mini Plug'],
  ['SWITCH', 'Wemo', 'Insight Switch', 'Wemo Switch'],
] as const;

/**
 * The id is the row's position counted from one, as text: the first row, "Chromecast 2018", gets
 * "1" and the last, "Insight Switch", gets "31". A row inserted or removed higher up shifts the
 * ids of all rows below it, so append new devices at the end if their ids are to stay the same.
 */
const TazbrinDevices: readonly SupportedHomeDevice[] = devices.map(
  ([bestType, bestMake, bestModel, friendlyName], index) => ({
    id: String(index + 1),
    bestType,
    bestMake,
    bestModel,
    friendlyName,
  }),
);

/** The lists that a carrier's `supportedHomeDevices` can name. */
export const supportedHomeDevices = { TazbrinDevices };

/**
 * At present just `'TazbrinDevices'`. The property's name is the key that a carrier's
 * configuration uses, so renaming the constant changes that key too; a further list becomes
 * nameable once it is added to the object above.
 */
export type SupportedHomeDevices = keyof typeof supportedHomeDevices;
