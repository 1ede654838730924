/*
 * Announces the backup's widget in a card until the user closes it or tries it out. Either choice
 * is stored, so a later mount finds the announcement seen and draws nothing. The card also hosts
 * the sheet with the instructions, which is why trying the widget out leaves the card in place.
 * Its visibility and its age are read separately, and a failure of one doesn't hold up the other.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { localize } from '@/localization/localize';
import { ignore } from '@/services/helpers/ignore';
import { StorageAndTimestampFeatureAnnouncementWidgetPersistence } from '@/services/storage/widgetAnnouncement';
import { CloseButton } from '@/ui/buttons/CloseButton';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { Body1, Caption1, Title3 } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { CardColumn, HomeCard } from '../cards/HomeCard';
import { InstructionsBottomsheet } from './InstructionsBottomsheet';
import { timeAgo } from './timeAgo';

const button = localize('BUTTON');

/** Tells once of the backup's widget for the phone's home screen. */
export function FeatureAnnouncementWidget() {
  const { colors } = useTheme();
  // The effect below depends on this object, so a new identity would make it read the store again.
  const announcement = StorageAndTimestampFeatureAnnouncementWidgetPersistence();
  // Hidden until the store has answered, so a user who has seen the card doesn't get a glimpse of
  // it; a failed read leaves it hidden.
  const [isVisible, setVisible] = useState(false);
  const [isSheetOpen, setSheetOpen] = useState(false);
  const [since, setSince] = useState('');
  useEffect(() => {
    announcement.isWidgetShown().then((wasShown) => setVisible(!wasShown), ignore);
    // Without a stored time the age is counted from now.
    announcement
      .getWidgetAddedTimestamp()
      .then((time) => timeAgo(time ?? Date.now()))
      .then(setSince, ignore);
  }, [announcement]);

  // Makes a press handler that marks the announcement as seen and then goes on at once. The write
  // isn't awaited and its failure is ignored, so the card reacts either way.
  const seenAnd = (next: () => void) => () => {
    announcement.setWidgetShown(true).catch(ignore);
    next();
  };
  // Shared by the close button and "Dismiss", which therefore do the same.
  const dismiss = seenAnd(() => setVisible(false));

  // Stands after the hooks, whose order must not change between renders. With another white label
  // key the card stays away even if it hasn't been seen.
  if (!isVisible || whiteLabelConfiguration.whiteLabelKey !== 'quenby') return null;
  return (
    <HomeCard testID="StorageAndTimestampFeatureAnnouncementWidget">
      <CardColumn>
        <View style={styles.row}>
          <View style={[styles.dot, { backgroundColor: colors.primary }]} />
          <Title3 style={styles.title}>{localize('TITLE')('Secure Backup Widget \nNow Available')}</Title3>
          <CloseButton width={24} height={24} fill={colors.lightGray} onPress={dismiss} />
        </View>
        <Body1>
          {localize('LABEL')(
            'Introducing an effortless way to protect your data! Our new widget provides quick access to the secure backup feature, allowing you to easily safeguard your important files and information.',
          )}
        </Body1>
        <View style={[styles.row, styles.buttons]}>
          <DarkButton secondary title={button('Dismiss')} onPress={dismiss} style={styles.dismiss} />
          <DarkButton
            title={button('Try It Out')}
            onPress={seenAnd(() => setSheetOpen(true))}
            style={styles.accept}
          />
        </View>
        <Caption1 style={{ opacity: 0.65 }}>{since}</Caption1>
      </CardColumn>
      {isSheetOpen && <InstructionsBottomsheet closeBottomsheet={() => setSheetOpen(false)} />}
    </HomeCard>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  dot: { width: 16, height: 16, borderRadius: 8, marginTop: 5 },
  title: { flex: 1 },
  buttons: { flexWrap: 'wrap' },
  dismiss: { width: 'auto', minWidth: '35%', marginVertical: 4 },
  accept: { width: 'auto', minWidth: '40%', marginVertical: 4 },
});
