import { View } from 'react-native';
import { styled } from '@/ui/theme/styled';

export const rowStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: 16,
  minHeight: 56,
  paddingHorizontal: 16,
  paddingVertical: 8,
} as const;

/** A line of a list: its name at one end, its value or its control at the other. */
export const Row = styled(View, rowStyle);

/** The button below a list. */
export const wideButton = { width: '80%', alignSelf: 'center', marginTop: 24, marginBottom: 0 } as const;
