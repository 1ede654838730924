/*
 * Turns a device's type string into a drawing and centres it in a fixed square. The type is looked
 * up in a table that is built once, when the module loads. Line drawings and filled ones can share
 * that table because both take the same props, and the colour passes straight through to whichever
 * is chosen.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  Bell,
  type DrawingProps,
  KeyLock,
  Light,
  RemoteControl,
  SmartController,
  Smoke,
  SoundSystem,
  Switch,
  Thermostat,
} from './outlines';
import {
  Cooktop,
  Dryer,
  Headphones,
  Laptop,
  Microwave,
  Mobile,
  Oven,
  Refrigerator,
  Router,
  SmartPlug,
  StreamingDongle,
  SurveillanceCamera,
  Tablet,
  TV,
  VoiceControl,
  Washer,
  Watch,
} from './silhouettes';

/**
 * A Map finds only the keys listed here; a plain object would also answer to inherited names such
 * as `constructor`. Keys match exactly, case included.
 */
const drawings = new Map<string, ComponentType<DrawingProps>>(
  Object.entries({
    BELL: Bell,
    HEADPHONES: Headphones,
    KEY_LOCK: KeyLock,
    LAPTOP: Laptop,
    LIGHT: Light,
    MOBILE: Mobile,
    REMOTE_CONTROL: RemoteControl,
    ROUTER: Router,
    SMART_CONTROLLER: SmartController,
    SMART_COOKTOP: Cooktop,
    SMART_DRYER: Dryer,
    SMART_MICROWAVE: Microwave,
    SMART_OVEN: Oven,
    SMART_PLUG: SmartPlug,
    SMART_REFRIGERATOR: Refrigerator,
    SMART_WASHER: Washer,
    SMOKE: Smoke,
    SOUND_SYSTEM: SoundSystem,
    STREAMING_DONGLE: StreamingDongle,
    SURVEILLANCE_CAMERA: SurveillanceCamera,
    SWITCH: Switch,
    TABLET: Tablet,
    TELEVISION: TV,
    THERMOSTAT: Thermostat,
    TV,
    VOICE_CONTROL: VoiceControl,
    WATCH: Watch,
  }),
);

/** The picture of a device's type; a router for any type that has none. */
export function CategoryIcon({ category, color }: DrawingProps & { category?: string | null }) {
  const Drawing = drawings.get(category ?? '') ?? Router;
  return (
    <View aria-hidden style={styles.box}>
      <Drawing color={color} />
    </View>
  );
}

/**
 * The drawings are 48 wide and high, so a box of 60 leaves 6 on every side.
 */
const styles = StyleSheet.create({
  box: { width: 60, height: 60, alignItems: 'center', justifyContent: 'center' },
});
