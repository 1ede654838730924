/*
 * Draws the two faces of the live help dialog: the callout list while help can be reached, and a
 * note with the opening hours while it can't. Both keep the program's name and onDismiss for
 * themselves and hand the remaining props to Buttons, which stays below the scrolling part.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { localize } from '@/localization/localize';
import { Body, Title2 } from '@/ui/text/typography';
import type { LiveSupportActions } from '../actions/liveSupportActions';
import type { LiveSupportHours } from '../hours/findMoments';
import { centred, HoursList } from '../hours/HoursList';
import type { CalloutListContent } from '../listContents';
import { Buttons } from '../offer/Buttons';
import { CalloutList } from '../offer/CalloutList';
import { DialogCloseButton } from './SupportDialog';

interface ContentProps extends LiveSupportActions {
  programName: string;
  onDismiss: () => void;
}

/**
 * An empty title gives way to the program's name just as a missing one does. So
 * techSupportListContent shows the name, and fileClaimListContent its own title.
 */
export const ContentOpen = ({
  openListProps,
  programName,
  onDismiss,
  ...actions
}: ContentProps & { openListProps: CalloutListContent }) => (
  <View style={styles.column}>
    <DialogCloseButton onPress={onDismiss} />
    <ScrollView alwaysBounceVertical={false}>
      <CalloutList title={openListProps.title || programName} listItems={openListProps.listItems} />
    </ScrollView>
    <Buttons {...actions} />
  </View>
);

/**
 * With hours null only the note remains. Here disabled follows the spread, so nothing in actions
 * can override it.
 */
export const ContentClosed = ({
  hours,
  programName,
  onDismiss,
  ...actions
}: ContentProps & { hours: LiveSupportHours | null }) => (
  <View style={styles.column}>
    <DialogCloseButton onPress={onDismiss} />
    <ScrollView alwaysBounceVertical={false}>
      <Title2 accessibilityRole="header" style={styles.name}>
        {programName}
      </Title2>
      <Body style={styles.note}>{localize('LABEL')('Live help will be back soon.')}</Body>
      {hours && <HoursList hours={hours} style={styles.hours} {...centred} />}
    </ScrollView>
    <Buttons {...actions} disabled />
  </View>
);

const styles = StyleSheet.create({
  column: { flexShrink: 1 },
  name: { textAlign: 'center' },
  note: { textAlign: 'center', marginVertical: 8, marginHorizontal: 32 },
  hours: { marginVertical: 8 },
});
