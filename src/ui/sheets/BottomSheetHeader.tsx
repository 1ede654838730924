/*
 * Lays out a sheet's title between two optional buttons, on a background with rounded upper
 * corners.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Title3 } from '../text/typography';
import { styled, theme } from '../theme/styled';

export interface BottomSheetHeaderProps {
  title?: string;
  leftButton?: ReactNode;
  rightButton?: ReactNode;
}

/**
 * Both side boxes are drawn even when empty, since they hold the title in the middle.
 */
export const BottomSheetHeader = ({ title, leftButton, rightButton }: BottomSheetHeaderProps) => (
  <Header>
    <View style={styles.side}>{leftButton}</View>
    <Title3 accessibilityRole={title ? 'header' : undefined} style={styles.title}>
      {title}
    </Title3>
    <View style={[styles.side, styles.right]}>{rightButton}</View>
  </Header>
);

const Header = styled(View, {
  flexDirection: 'row',
  alignItems: 'center',
  padding: 16,
  borderTopLeftRadius: 13,
  borderTopRightRadius: 13,
  backgroundColor: theme.colors.bottomViewColor,
});

/**
 * The sides start from a width of 0 and grow equally, so one button alone doesn't push the title
 * off centre.
 */
const styles = StyleSheet.create({
  side: { flexGrow: 1, flexBasis: 0, alignItems: 'flex-start' },
  right: { alignItems: 'flex-end' },
  title: { flexShrink: 1, textAlign: 'center' },
});
