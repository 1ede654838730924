/*
 * Shows a panel with a question and a button for asking for content. Without an onPress the button
 * gets ignore instead of undefined, and the caller's style comes last, so it can override the
 * themed background.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { localize } from '@/localization/localize';
import { ignore } from '@/services/helpers/ignore';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { CenteredHeadline, LetUsKnowButton, Panel } from './categories/panelPieces';

interface ContentRequestInquiryProps {
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

const question = localize('TITLE')("Didn't find what you were looking for?");

export const ContentRequestInquiry = ({ onPress = ignore, style }: ContentRequestInquiryProps) => (
  <Panel style={[{ backgroundColor: useTheme().colors.cardViewColor }, style]}>
    <CenteredHeadline>{question}</CenteredHeadline>
    <LetUsKnowButton onPress={onPress} />
  </Panel>
);
