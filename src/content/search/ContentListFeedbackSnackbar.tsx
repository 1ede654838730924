/*
 * Draws a message with a tappable action beside it, as a bar with a shadow along its top. It holds
 * no state: the texts, the tap handler and an optional extra style come from the caller.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { localize } from '@/localization/localize';
import { Touchable } from '@/ui/accessibility/Touchable';
import { Body, Callout } from '@/ui/text/typography';
import { styled, theme } from '@/ui/theme/styled';

export interface ListFeedbackProps {
  messageText: string;
  actionText: string;
  onActionTapped: () => void;
}

/**
 * Localized once, when the module loads. The keys match the props of the bar, so the object can be
 * spread into them.
 */
export const letUsKnow = {
  messageText: localize('LABEL')("Didn't find what you're looking for?"),
  actionText: localize('LABEL')('Let Us Know'),
};

export const ContentListFeedbackSnackbar = ({
  messageText,
  actionText,
  onActionTapped,
  style,
}: ListFeedbackProps & { style?: StyleProp<ViewStyle> }) => (
  <Bar style={style}>
    <Message>{messageText}</Message>
    <Touchable onPress={onActionTapped}>
      <Action numberOfLines={1}>{actionText}</Action>
    </Touchable>
  </Bar>
);

const Bar = styled(View, {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: 8,
  padding: 16,
  backgroundColor: theme.colors.searchBarFooterBgColor,
  boxShadow: '0px -1px 6px rgba(0, 0, 0, 0.2)',
});
/**
 * Takes the width that the action leaves and may wrap, while the action stays on one line.
 */
const Message = styled(Body, { flex: 1, fontSize: 14 });
const Action = styled(Callout, { fontSize: 14, color: theme.colors.primary });
