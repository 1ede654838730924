/*
 * Supplies the styled pieces from which the content screens build a bordered panel: the frame,
 * centred texts and a button with fixed label and test ID.
 */
import { View } from 'react-native';
import { localize } from '@/localization/localize';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { Body, Headline } from '@/ui/text/typography';
import { styled, theme } from '@/ui/theme/styled';

export const Panel = styled(View, {
  alignItems: 'center',
  gap: 8,
  padding: 24,
  paddingBottom: 12,
  borderWidth: 1,
  borderColor: 'rgba(0, 0, 0, 0.15)',
  borderRadius: theme.styles.borderRadius,
});

export const CenteredHeadline = styled(Headline, { textAlign: 'center' });
export const CenteredBody = styled(Body, { textAlign: 'center' });

const letUsKnow = localize('BUTTON')('Let Us Know');

/**
 * Calls onPress without arguments, so a handler with optional parameters never gets the press
 * event by mistake.
 */
export const LetUsKnowButton = ({ onPress }: { onPress: () => void }) => (
  <DarkButton title={letUsKnow} testID="content-request-inquiry-button" onPress={() => onPress()} />
);
