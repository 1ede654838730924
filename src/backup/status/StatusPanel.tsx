import { View } from 'react-native';
import { styled, theme } from '@/ui/theme/styled';

/** The band at the top of a screen that tells how a backup or a restore stands. */
export const StatusPanel = styled(View, {
  paddingHorizontal: 16,
  paddingVertical: 16,
  gap: 8,
  borderBottomWidth: 1,
  borderBottomColor: theme.colors.separator,
  backgroundColor: theme.colors.defaultBackgroundColor,
});

export const panelButton = { width: '80%', alignSelf: 'center', marginTop: 4, marginBottom: 0 } as const;
