/*
 * Gives form fields a shared small red error text and a default message.
 */
import { Text } from 'react-native';
import { styled, theme } from '../../theme/styled';

export const TextInputError = styled(Text, {
  fontSize: 12,
  fontWeight: '500',
  lineHeight: 16,
  color: theme.colors.redErrorColor,
});

export const requiredMessage = 'This field is required.';
