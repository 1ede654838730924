/*
 * Introduces the upgrade in three numbered steps, lists what the user needs and offers the start
 * button. It is pure presentation: the press goes to the callback, and what follows is decided by
 * the screen that renders it.
 */
import Clock from 'lucide-react-native/icons/clock';
import HandMirror from 'lucide-react-native/icons/mirror-round';
import { StyleSheet, View } from 'react-native';
import { localize } from '@/localization/localize';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { lineIcon } from '@/ui/icons/icon';
import { Body, Headline } from '@/ui/text/typography';
import { styled, theme } from '@/ui/theme/styled';
import { FlowBody } from '../../parts/FlowBody';
import { IconRow } from '../../parts/IconRow';
import { InfoBox } from '../InfoBox';
import { isVistrel } from '../isVistrel';

const title = localize('TITLE');
const label = localize('LABEL');
const MirrorIcon = lineIcon(HandMirror);
const ClockIcon = lineIcon(Clock);

/**
 * The edition is fixed by the configuration, so the heading is chosen once, at load.
 */
const heading = isVistrel
  ? title('Upgrade your phone with Vistrel')
  : title('Upgrade your phone with YELTO NEXT');

export const UpgradeOverviewPresenter = ({ onStartPressed }: { onStartPressed: () => void }) => (
  <FlowBody heading={heading} showFAB>
    <View style={styles.steps}>
      <ToDoComponent number={1} text={label('Verify the hardware is working')} />
      <ToDoComponent number={2} text={label('Capture a photo of the front of your phone')} />
      <ToDoComponent number={3} text={label('Stop by our store and pick a new phone')} />
    </View>
    <InfoBox title={label('Here’s what you’ll need to get started')}>
      <IconRow Icon={MirrorIcon}>{title('A mirror to take a photo of your phone')}</IconRow>
      <IconRow Icon={ClockIcon}>
        {title('Visit a YELTO store within 24 hours to finish your upgrade')}
      </IconRow>
    </InfoBox>
    <DarkButton title={localize('BUTTON')('Start My Upgrade')} onPress={onStartPressed} />
  </FlowBody>
);

/**
 * accessible joins the number and the text into one element, so a screen reader reads a step in
 * one go.
 */
const ToDoComponent = ({ number, text }: { number: number; text: string }) => (
  <View accessible style={styles.step}>
    <Badge>
      <Headline style={styles.number}>{number}</Headline>
    </Badge>
    <Body style={styles.text}>{text}</Body>
  </View>
);

/**
 * Minimum sizes let the badge grow with a larger font. Any radius of at least half the side, 18 of
 * 36, makes it round.
 */
const Badge = styled(View, {
  minWidth: 36,
  minHeight: 36,
  borderRadius: 36,
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: theme.colors.primary,
});

/**
 * The flex on text gives it the width left beside the badge, so long steps wrap inside the row.
 */
const styles = StyleSheet.create({
  steps: { gap: 20, marginVertical: 12 },
  step: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  number: { color: 'white', fontWeight: '700' },
  text: { flex: 1 },
});
