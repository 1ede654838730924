/*
 * Supplies the pieces that developer screens are put together from: a scrolling page, headings,
 * notes, rows with a label and a value, on/off marks and buttons. They nest: an action row puts a
 * button inside a row, and a button page stacks buttons inside a page. Presses on the buttons here
 * end up in one handler, which passes failures to `ignore`.
 */
import type { PropsWithChildren, ReactNode } from 'react';
import { Button, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ignore } from '@/services/helpers/ignore';
import { Body, Callout } from '../text/typography';
import { styled } from '../theme/styled';
import { useTheme } from '../theme/ThemeProvider';

// What the developer screens are made of. Their texts are plain English, and they show no failures.

export const DevPage = ({ children }: PropsWithChildren) => (
  <ScrollView style={{ marginBottom: useSafeAreaInsets().bottom }} contentContainerStyle={styles.content}>
    {children}
  </ScrollView>
);

export const DevTitle = ({ title }: { title: string }) => (
  <Body accessibilityRole="header" style={styles.title}>
    {title}
  </Body>
);

export const DevNote = styled(Callout, { fontStyle: 'italic', textAlign: 'center' });

/** A text or a number stands at the right as it is. */
export const Row = ({ label, children }: { label?: string; children?: ReactNode }) => (
  <View style={styles.row}>
    <Callout style={styles.label}>{label}</Callout>
    {typeof children === 'object' ? children : <Callout style={styles.value}>{children}</Callout>}
  </View>
);

/**
 * `mark` replaces only the sign for "on"; "off" is a cross whatever is passed.
 */
export const Indicator = ({ isOn, mark = '\u2714\uFE0F' }: { isOn: boolean; mark?: string }) => (
  <Body>{isOn ? mark : '\u274C'}</Body>
);

interface DevButtonProps {
  title: string;
  onPress?: () => unknown;
  /** Where several have one title. */
  accessibilityLabel?: string;
}

export function DevButton({ onPress, ...props }: DevButtonProps) {
  // Being async, this turns a synchronous throw into a rejection, so the single catch below covers
  // plain functions and promises alike. Without `onPress` a press does nothing.
  const run = async () => onPress?.();
  return <Button {...props} color={useTheme().colors.primary} onPress={() => void run().catch(ignore)} />;
}

/**
 * Several rows may share a button title, so the spoken name adds the row's label: title "Clear" in
 * row "Cache" is read as "Clear: Cache", while equal texts are read once. The spread comes later,
 * so a name given by the caller wins.
 */
export const ActionRow = ({ label, ...button }: DevButtonProps & { label: string }) => (
  <Row label={label}>
    <DevButton
      accessibilityLabel={label === button.title ? label : `${button.title}: ${label}`}
      {...button}
    />
  </Row>
);

/**
 * The title is also the React key on a `ButtonPage`, so titles on one page must differ.
 */
export type DevAction = readonly [title: string, onPress?: () => unknown];

/** A page of nothing but buttons. */
export const ButtonPage = ({ actions }: { actions: readonly DevAction[] }) => (
  <DevPage>
    {actions.map(([title, onPress]) => (
      <View key={title} style={styles.button}>
        <DevButton title={title} onPress={onPress} />
      </View>
    ))}
  </DevPage>
);

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16, paddingBottom: 16 },
  title: { fontWeight: 'bold', marginTop: 16, marginBottom: 4 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingVertical: 6,
  },
  label: { flexShrink: 1 },
  value: { maxWidth: '55%', textAlign: 'right' },
  button: { marginTop: 16 },
});
