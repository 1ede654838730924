/*
 * Gives an alert its side margins and a background that is chosen once, at load, from the starting
 * color scheme.
 */
import { View } from 'react-native';
import { colorSchemeAtStart } from '@/ui/theme/colorTokens';
import { styled, theme } from '@/ui/theme/styled';

const InsetContainer = styled(View, {
  marginHorizontal: 16,
  backgroundColor:
    colorSchemeAtStart === 'dark' ? theme.colors.backgroundColor : theme.colors.lightBackground,
});

/** Holds the sections of one alert. */
export const Alert = InsetContainer;
