/*
 * Builds the help cards that say where a phone, tablet or watch shows its IMEI or serial number.
 * Sections are put together once, as the module loads, from shared icons and steps. The exported
 * components then choose which sections share a card and whether one is always open.
 */
import Scroll from 'lucide-react-native/icons/chevrons-down';
import Package from 'lucide-react-native/icons/package';
import Pointer from 'lucide-react-native/icons/pointer';
import Settings from 'lucide-react-native/icons/settings';
import Smartphone from 'lucide-react-native/icons/smartphone';
import Tablet from 'lucide-react-native/icons/tablet';
import Watch from 'lucide-react-native/icons/watch';
import { StyleSheet } from 'react-native';
import { localize } from '@/localization/localize';
import { lineIcon } from '@/ui/icons/icon';
import { type Instruction, InstructionList } from './InstructionList';
import { MultiItemCalloutCard, type Section } from './MultiItemCalloutCard';

const title = localize('TITLE');
const label = localize('LABEL');

/**
 * Made outside the components, so the icon keeps its identity between renders and isn't mounted
 * anew.
 */
const tablet = lineIcon(Tablet);
const watch = lineIcon(Watch);

/**
 * This step and the next serve both the tablet and the watch, so a change of wording reaches both.
 */
const tapAbout = { text: label('Tap Settings > General > About') };
const scrollToImei = { text: label('Scroll down to look for IMEI') };
const onTablet = { icon: tablet, text: label('On your tablet') };

/**
 * Takes the heading first and the instructions later, so `imei` and `serial` can be called with
 * nothing but instructions.
 */
const section =
  (heading: string) =>
  (...instructions: Instruction[]): Section => ({
    title: heading,
    children: <InstructionList instructions={instructions} />,
  });
const imei = section(title('How to find IMEI'));
const serial = section(title('How to find serial number'));

const phoneImei = imei(
  { icon: lineIcon(Settings), text: label('Go to Settings > General > About') },
  { icon: lineIcon(Scroll), ...scrollToImei },
  { icon: lineIcon(Pointer), text: label('Touch and hold the number to copy') },
);
/**
 * Gives one row, "On your tablet", with the two steps numbered 1 and 2 below it.
 */
const tabletImei = imei({ ...onTablet, children: [tapAbout, scrollToImei] });
const tabletSerial = serial(
  { ...onTablet, children: [tapAbout, { text: label('Scroll down to look for the serial number') }] },
  { icon: tablet, text: label('On the back of your tablet') },
  { icon: lineIcon(Package), text: label("On your tablet's packaging") },
);
const watchImei = imei(
  { icon: watch, text: label('On your watch'), children: [tapAbout, scrollToImei] },
  {
    icon: lineIcon(Smartphone),
    text: label('On your phone'),
    children: [{ text: label('Open the watch app') }, { text: label('Look for IMEI') }],
  },
);
const watchSerial = serial(
  { icon: watch, text: label('On the back of your watch') },
  { icon: watch, text: label('Remove the band and check the band slot') },
);

const card = (...sections: Section[]) => <MultiItemCalloutCard style={styles.card} sections={sections} />;

export const PhoneImeiInstructions = () => card({ ...phoneImei, alwaysExpanded: true });
export const TabletImeiSerialInstructions = () => card(tabletImei, tabletSerial);
export const TabletSerialInstructions = () => card(tabletSerial);
export const WatchImeiSerialInstructions = () => card(watchImei, watchSerial);
/**
 * The flag goes on a copy. `watchSerial` itself stays unchanged, so it still starts closed in the
 * card it shares with the IMEI.
 */
export const WatchSerialInstructions = () => card({ ...watchSerial, alwaysExpanded: true });

const styles = StyleSheet.create({ card: { marginTop: 24, marginBottom: 32 } });
