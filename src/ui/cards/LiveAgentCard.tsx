/*
 * Draws a fixed panel that lists what live agents can help with and ends in a link to them. The
 * texts are localized once, when the module loads, so rendering adds only colours and the handler.
 * Just the link's text takes presses, not the panel or the icon beside it.
 */
import { Text, View } from 'react-native';
import { localize } from '@/localization/localize';
import { Touchable } from '../accessibility/Touchable';
import { styled, theme } from '../theme/styled';
import { useColorsOnWhite } from '../theme/useColorsOnWhite';
import { FlatCard } from './FlatCard';
import { LiveAgentIcon, LiveSupportIcon } from './liveAgentIcons';

/**
 * These calls run on the first import, so whatever `localize` relies on must be ready by then.
 */
const title = localize('TITLE')('Need support for your device?');
const helpTitle = localize('TITLE')('Live agents can help with:');
/**
 * Adding the bullet makes a plain string of each topic. The string is also its React key, so no
 * two topics may read the same.
 */
const topics = [
  localize('LABEL')('Wi-Fi and connection issues'),
  localize('LABEL')('Device performance'),
  localize('LABEL')('Device setup & configuration'),
].map((topic) => `• ${topic}`);
const liveSupport = localize('BUTTON')('Live Support');

export function LiveAgentCard({ onPressLiveSupport }: { onPressLiveSupport: () => void }) {
  // `FlatCard` is white whatever the theme, so the icons and the link take colours meant for
  // white.
  const { defaultIconColor, linkTextColor } = useColorsOnWhite();
  return (
    <Panel>
      <Heading>{title}</Heading>
      <HelpRow>
        <LiveAgentIcon fill={defaultIconColor} />
        <HelpTopics>
          <Heading>{helpTitle}</Heading>
          {topics.map((topic) => (
            <Topic key={topic}>{topic}</Topic>
          ))}
        </HelpTopics>
      </HelpRow>
      <Divider />
      <ActionRow>
        <LiveSupportIcon accentColor={defaultIconColor} />
        <Touchable onPress={onPressLiveSupport}>
          <Action style={{ color: linkTextColor }}>{liveSupport}</Action>
        </Touchable>
      </ActionRow>
    </Panel>
  );
}

const Panel = styled(FlatCard, {
  paddingHorizontal: 17,
  paddingTop: 29,
  paddingBottom: 17,
  marginBottom: 16,
});
const HelpRow = styled(View, { flexDirection: 'row', marginTop: 16 });
/**
 * `flex: 1` holds the topics to the width left by the icon, so long ones wrap and don't run past
 * the panel.
 */
const HelpTopics = styled(View, { flex: 1, marginLeft: 13 });
const Heading = styled(Text, {
  fontSize: 16,
  fontStyle: 'normal',
  fontWeight: '500',
  lineHeight: 24,
  letterSpacing: 0.15,
  color: theme.colors.textNeutral,
});
const Topic = styled(Text, {
  marginTop: 4,
  paddingLeft: 8,
  fontSize: 14,
  fontStyle: 'normal',
  fontWeight: '400',
  lineHeight: 24,
  letterSpacing: -0.154,
  color: theme.colors.textNeutral,
});
/**
 * Black at 0.3 over the white panel comes out as a light grey, about 179 of 255.
 */
const Divider = styled(View, {
  height: 1,
  marginHorizontal: 6,
  marginTop: 26,
  backgroundColor: 'black',
  opacity: 0.3,
});
const ActionRow = styled(View, {
  flexDirection: 'row',
  alignItems: 'center',
  marginLeft: 8,
  marginTop: 13,
});
/**
 * The colour is missing here because it comes from a hook and is added while rendering.
 */
const Action = styled(Text, {
  marginLeft: 16,
  fontSize: 16,
  fontStyle: 'normal',
  fontWeight: '400',
  lineHeight: 28,
});
