/*
 * Offers help from a tech analyst when a search has found nothing. Pressing the button records an
 * analytics event and opens the support modal over the search screen, where it stays until it is
 * dismissed.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { localize } from '@/localization/localize';
import { useAnalytics } from '@/services/analytics/analytics';
import { DeviceSupportModal } from '@/techSupport/DeviceSupportModal';
import { SupportOptionViewedEvent } from '@/techSupport/supportEvents';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { Body, Headline } from '@/ui/text/typography';

/** The catalogue doesn't have the device, but an analyst can still help with it. */
export function NoContent() {
  const analytics = useAnalytics();
  const [isOffered, setOffered] = useState(false);
  // The event is sent with each press, so opening the modal again after dismissing it counts once
  // more.
  function offerSupport() {
    analytics.trackEvent(SupportOptionViewedEvent('Tech support', 'Add device manually'));
    setOffered(true);
  }
  // The modal stays mounted and is steered by `visible` alone, so dismissing it needs no more than
  // setting the flag back.
  return (
    <View style={styles.block}>
      <Headline accessibilityRole="header" style={styles.text}>
        {localize('TITLE')('Need help with a different connected device?')}
      </Headline>
      <Body style={styles.text}>
        {localize('LABEL')(
          'Our live tech analysts are here to help with all of your connected device issues.',
        )}
      </Body>
      <DarkButton title={localize('BUTTON')('Tech Support')} onPress={offerSupport} />
      <DeviceSupportModal visible={isOffered} onDismiss={() => setOffered(false)} />
    </View>
  );
}

const styles = StyleSheet.create({ block: { padding: 32, gap: 12 }, text: { textAlign: 'center' } });
