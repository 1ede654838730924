/*
 * The cards of the completed screen: the reference number, the link to a store and the list of
 * things to do before the return. They hold no state; what they show comes from their props and
 * from texts translated when the module loads. The list's first entry depends on whether a return
 * date is known, and the other reminders are fixed.
 */
import { parseISO } from 'date-fns/parseISO';
import Calendar from 'lucide-react-native/icons/calendar-clock';
import Sim from 'lucide-react-native/icons/card-sim';
import MapPin from 'lucide-react-native/icons/map-pin';
import Power from 'lucide-react-native/icons/power';
import RotateCcw from 'lucide-react-native/icons/rotate-ccw';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { DropOffStores } from '@/config/deviceKinds';
import { localize } from '@/localization/localize';
import { Chevron } from '@/ui/icons/Chevron';
import { lineIcon } from '@/ui/icons/icon';
import { Body1, Headline, Title2 } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { formatDay } from '../parts/formatDay';
import { StepsCard } from '../parts/stepParts';
import { PlainCard } from '../parts/valueParts';
import { referenceNumberCard } from './completedTexts';

const title = localize('TITLE');

const Pin = lineIcon(MapPin);
const calendar = lineIcon(Calendar);

/**
 * The caption and number form one accessible element and are read out together. The number is
 * selectable so that the user can copy it.
 */
export const ReferenceNumberCard = ({ number }: { number: string }) => (
  <PlainCard>
    <View accessible style={styles.reference}>
      <Body1 style={styles.caption}>{referenceNumberCard.referenceCardText}</Body1>
      <Title2 selectable>{number}</Title2>
    </View>
  </PlainCard>
);

export function LocateStoreCard({ store, onPress }: { store: DropOffStores; onPress: () => void }) {
  // Icons don't grow with the system's font size by themselves. At a font scale of 1.5 the pin
  // becomes 36 wide and high, in step with the text beside it.
  const size = 24 * useWindowDimensions().fontScale;
  return (
    <PlainCard onPress={onPress}>
      <View style={styles.locate}>
        <Pin width={size} height={size} fill={useTheme().colors.primary} />
        <Headline style={styles.title}>
          {store === DropOffStores.RuvaloStore
            ? title('Locate an Ruvalo store')
            : title('Locate a Brelvin store')}
        </Headline>
        <Chevron />
      </View>
    </PlainCard>
  );
}

const reminders = [
  { icon: lineIcon(Sim), text: title('Remove your SIM card') },
  { icon: lineIcon(RotateCcw), text: title('Complete a factory reset') },
  { icon: lineIcon(Power), text: title('Power off your device') },
];

/**
 * Returns the props of StepsCard. Without a return date the first entry just asks for the return,
 * so no sentence with a gap is shown.
 */
function dontForgetInstructions(returnDate?: string) {
  const text = returnDate
    ? title('Return your device before {{returnDate}}.', { returnDate })
    : title('Return your device');
  return { title: title("Don't forget to:"), instructions: [{ icon: calendar, text }, ...reminders] };
}

/**
 * The date is cut to its first ten characters, the day part of an ISO timestamp, and parseISO
 * reads a bare day as local midnight. A missing date is replaced by an empty string, which
 * parseISO turns into an invalid date instead of throwing.
 */
export function DontForgetInstructions({ returnDate }: { returnDate?: string | null }) {
  // Only the calendar day counts, so that no time zone moves it.
  const day = formatDay(parseISO(returnDate?.slice(0, 10) ?? ''));
  return <StepsCard {...dontForgetInstructions(day)} />;
}

const styles = StyleSheet.create({
  reference: { padding: 16, gap: 4 },
  caption: { opacity: 0.64 },
  locate: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  title: { flex: 1 },
});
