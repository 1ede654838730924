/*
 * Stacks a picture, a heading, an explanation and whatever the caller adds below, such as buttons.
 * The picture alone tells a settled state from a passing one: when it is missing, the moving scan
 * sign takes its place. The caller therefore has to give a picture for each state that is meant to
 * last.
 */
import type { LucideIcon } from 'lucide-react-native';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Announced } from '@/ui/accessibility/Announced';
import { TintedDisc } from '@/ui/icons/TintedDisc';
import { Body, Title2 } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { ScanProgress } from './ScanProgress';

interface StatusViewProps {
  /** Without one, work is going on. */
  picture?: { Icon: LucideIcon; color: string };
  title: string;
  text: string;
}

/** How a protection stands: a picture, a title and what it means. */
export function StatusView({ picture, title, text, children }: PropsWithChildren<StatusViewProps>) {
  const { scanDialColor } = useTheme().colors;
  return (
    <View style={styles.column}>
      <View style={styles.status}>
        {picture ? (
          <TintedDisc size={96} color={picture.color}>
            <picture.Icon size={52} strokeWidth={1.75} color={picture.color} />
          </TintedDisc>
        ) : (
          <ScanProgress scanning progressColor={scanDialColor} strokeColor={scanDialColor} />
        )}
      </View>
      <Announced as={Title2} accessibilityRole="header">
        {title}
      </Announced>
      <Body style={styles.text}>{text}</Body>
      {children}
    </View>
  );
}

/**
 * The fixed 120 is just what the scan sign needs, 48 and 24 of margins around a box of 48. The
 * title therefore stays where it is when a picture replaces the sign.
 */
const styles = StyleSheet.create({
  column: { marginHorizontal: 32 },
  status: { height: 120, alignItems: 'center' },
  text: { lineHeight: 24, marginTop: 8, marginBottom: 16 },
});
