/*
 * Shows where a phone that failed the screen test can be repaired. Each of the two partners gets a
 * card with its logo, a text and a link to its store finder, whose address comes from the
 * environment configuration. The view holds no state, and leaving it is up to the caller through
 * onDone.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { REPAIR_CHAIN_STORES_URL, REPAIR_PARTNER_STORES_URL } from '@/config/environment';
import { localize } from '@/localization/localize';
import { links } from '@/platform/links';
import { ignore } from '@/services/helpers/ignore';
import { Touchable } from '@/ui/accessibility/Touchable';
import { Card } from '@/ui/cards/Card';
import { Body, Body1 } from '@/ui/text/typography';
import { FlowBody } from '../../parts/FlowBody';
import { FailedStateButtons } from '../FailedStateButtons';
import { RepairChainLogo, RetailPartnerLogo } from './partnerLogos';

const label = localize('LABEL');

/**
 * The button row of the result view is reused with a primary text alone, so just one button
 * appears. Done doesn't depend on a link having been opened.
 */
export const RepairOptionsView = ({ onDone }: { onDone: () => void }) => (
  <FlowBody heading={localize('TITLE')('We can help.')} showFAB>
    <Body>
      {label(
        'To register your device with Ulmora Total Protect, first you’ll need to get it in good working order. Choose from one of our partners below for your repair.',
      )}
    </Body>
    <RepairCard
      icon={<RepairChainLogo />}
      url={REPAIR_CHAIN_STORES_URL}
      text={label(
        'We’re proud to partner with ZQH® (Vornique), one of the largest mobile device repair franchises in the world with more than 850 locations to provide same-day repair service for your mobile phone.',
      )}
    />
    <RepairCard
      icon={<RetailPartnerLogo />}
      url={REPAIR_PARTNER_STORES_URL}
      text={label(
        'Halvetto has got you covered. We are the expert phone repair shop near you. Not only can we perform phone screen repair and battery repair, but we can also diagnose and fix broken buttons and cameras, getting you back online in no time, at a reasonable cost, and backed by a nationwide warranty.',
      )}
    />
    <FailedStateButtons buttons={{ primaryButtonText: localize('BUTTON')('Done') }} onPrimary={onDone} />
  </FlowBody>
);

/**
 * Only the link text reacts to a press, not the card or the logo. The press doesn't wait for the
 * link to open, and a rejected openURL goes to ignore, so the user stays on this screen without a
 * message.
 */
const RepairCard = ({ icon, text, url }: { icon: ReactNode; text: string; url: string }) => (
  <Card>
    <View style={styles.row}>
      {icon}
      <View style={styles.texts}>
        <Body1 style={styles.text}>{text}</Body1>
        <Touchable
          accessibilityRole="link"
          style={styles.linkArea}
          onPress={() => void links.openURL(url).catch(ignore)}
        >
          <Body1 style={styles.link}>{label('Find A Location Near You')}</Body1>
        </Touchable>
      </View>
    </View>
  </Card>
);

/**
 * The texts take the width that the logo leaves. The row needs no bottom padding, as the link is
 * centred in an area at least 48 high and so has room beneath it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16, padding: 16, paddingBottom: 0 },
  texts: { flex: 1 },
  // The card is white in every scheme.
  text: { color: '#000' },
  linkArea: { minHeight: 48, justifyContent: 'center' },
  link: { color: '#0645AD', textDecorationLine: 'underline' },
});
