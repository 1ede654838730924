/*
 * Holds the styled parts that the receipt cards share, so that choosing and checking a file look
 * alike.
 */
import { View } from 'react-native';
import { Title3 } from '@/ui/text/typography';
import { styled, theme } from '@/ui/theme/styled';
import { StyledButton } from '../ui/StyledButton';

/**
 * Fills a narrow screen and stops at 560, centred, on a wider one.
 */
export const ReceiptCard = styled(View, {
  width: '100%',
  maxWidth: 560,
  alignSelf: 'center',
  gap: 16,
  padding: 16,
  paddingVertical: 24,
  borderWidth: 1,
  borderRadius: 12,
  borderColor: theme.colors.borderPrimaryLight,
  backgroundColor: theme.colors.cardBackgroundColor,
});

export const CardTitle = styled(Title3, { textAlign: 'center', fontWeight: '500' });

/**
 * Margins are zero because the card's gap of 16 already spaces its children.
 */
export const WideButton = styled(StyledButton, { marginHorizontal: 0, marginVertical: 0 });
