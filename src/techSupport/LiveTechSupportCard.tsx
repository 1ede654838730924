/*
 * Draws a card with buttons for a live call and chat, and below them a note when nobody can be
 * reached. The state of live support decides everything: undefined means that no answer has come
 * yet, null that support is offline, and 'available' enables the buttons. The hours are fetched
 * beside it and only fill the note.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { localize } from '@/localization/localize';
import { useHasElapsed } from '@/services/helpers/useTimeout';
import { Body, Callout } from '@/ui/text/typography';
import { useLiveSupportCall, useLiveSupportChat } from './actions/liveSupportActions';
import { centred, HoursList } from './hours/HoursList';
import { useLiveSupport, useLiveSupportHours } from './hours/liveSupport';
import { Buttons } from './offer/Buttons';
import { CalloutList } from './offer/CalloutList';
import { TechQuestionIcon } from './offer/icons';
import { SupportCard } from './offer/SupportCard';

const label = localize('LABEL');
/**
 * Built once at module level, as its texts and icon depend on no props or state.
 */
const pitch = {
  title: localize('TITLE')('Instant tech support'),
  description: label('Connect with a tech analyst right away for help with your devices.'),
  Icon: TechQuestionIcon,
};

interface LiveTechSupportCardProps {
  style?: StyleProp<ViewStyle>;
  /**
   * Applied after the card's own style, so it can override the side margins of the buttons.
   */
  buttonsStyle?: StyleProp<ViewStyle>;
}

/** A call and a chat inside a screen. It asks once whether analysts are there. */
export function LiveTechSupportCard({ style, buttonsStyle }: LiveTechSupportCardProps) {
  const liveSupport = useLiveSupport();
  const hours = useLiveSupportHours();
  // Called without `onStart`, as there is no dialog to close before the call or chat begins.
  const liveSupportCall = useLiveSupportCall();
  const liveSupportChat = useLiveSupportChat();
  // False for undefined as well as null, so the buttons stay disabled until support is known to be
  // available. Whether they also show that they are loading is decided separately below.
  const isAvailable = liveSupport?.state === 'available';
  // With a slow network that takes its time, and nobody may be told meanwhile that there is no help.
  const isWaiting = useHasElapsed(300) && liveSupport === undefined;
  // The notes under the buttons follow the answer. While it is undefined there is none; any answer
  // but 'available' shows the hours, if they have arrived; and null adds the offline text, which
  // needs no hours.
  return (
    <View>
      <SupportCard style={style}>
        <View style={styles.pitch}>
          <CalloutList showTitle={false} listItems={[pitch]} />
        </View>
        <View style={[styles.buttons, buttonsStyle]}>
          <Buttons
            liveSupportCall={liveSupportCall}
            liveSupportChat={liveSupportChat}
            disabled={!isAvailable}
            isLoading={isWaiting}
          />
        </View>
        {liveSupport !== undefined && !isAvailable && hours && (
          <HoursList hours={hours} style={styles.note} {...centred} />
        )}
        {liveSupport === null && (
          <View style={styles.note}>
            <Callout style={centred.headerStyle}>{label('Tech support is currently offline')}</Callout>
            <Body style={centred.rangeStyle}>{label("We'll be back as soon as possible")}</Body>
          </View>
        )}
      </SupportCard>
    </View>
  );
}

const styles = StyleSheet.create({
  pitch: { marginBottom: 8 },
  buttons: { marginHorizontal: 8 },
  note: { alignItems: 'center', marginVertical: 8 },
});
