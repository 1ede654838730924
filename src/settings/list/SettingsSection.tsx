/*
 * Draws a titled group of settings rows. The header is usable by itself too, for a section that
 * has to wrap it in something else.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Title2 } from '@/ui/text/typography';
import { styled, theme } from '@/ui/theme/styled';
import { DetailViewSeparator } from './rowPieces';

interface SettingsSectionProps {
  title: string;
  /** Each with a key of its own. */
  rows: ReactNode;
}

export const SettingsSection = ({ title, rows }: SettingsSectionProps) => (
  <>
    <Header title={title} />
    {rows}
  </>
);

export const Header = ({ title }: { title: string }) => (
  <HeaderArea>
    <Title2 accessibilityRole="header">{title}</Title2>
    <DetailViewSeparator />
  </HeaderArea>
);

/**
 * The left padding of 20 puts the title in line with the separator's own indent, and the bottom
 * padding keeps it clear of that line.
 */
const HeaderArea = styled(View, {
  width: '100%',
  paddingTop: 25,
  paddingLeft: 20,
  paddingBottom: 16,
  backgroundColor: theme.colors.backgroundColor,
});
