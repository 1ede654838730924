/*
 * Shows the storage report as selectable text, so that it can be copied out of the app. A waiting
 * message stands in until the scan has answered.
 */
import { type ComponentRef, useRef } from 'react';
import { Button, TextInput, View } from 'react-native';
import { localize } from '@/localization/localize';
import { useAnswer } from '@/services/helpers/useAnswer';
import { Body } from '@/ui/text/typography';
import { styled, theme } from '@/ui/theme/styled';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { scanDirectories } from './scanDirectories';

const pleaseWait = 'Please wait...';
const fieldLabel = localize('TITLE')('Scanner Screen');
const fieldHint = localize('TITLE')('Input Text Type');

/**
 * A failure becomes its own text and is shown like a report. Being defined outside the component,
 * the function stays the same across renders.
 */
const scan = () => scanDirectories().catch(String);

/** Hidden behind a long press, for support: how the app uses its storage. */
export function DirectoryScannerScreen() {
  const { colors } = useTheme();
  const [result] = useAnswer(scan, '');
  const field = useRef<ComponentRef<typeof TextInput>>(null);

  if (!result) {
    return (
      <Screen style={{ alignItems: 'center', justifyContent: 'center' }}>
        <Body>{pleaseWait}</Body>
      </Screen>
    );
  }
  // The button only focuses the field; `selectTextOnFocus` then selects the whole text. As there
  // is a value but no change handler, typing doesn't alter the report.
  return (
    <Screen style={{ paddingTop: 44 }}>
      <Button title="Select all" color={colors.primary} onPress={() => field.current?.focus()} />
      <TextInput
        ref={field}
        multiline
        selectTextOnFocus
        accessibilityLabel={fieldLabel}
        accessibilityHint={fieldHint}
        value={result}
        style={{ flex: 1, padding: 16, textAlignVertical: 'top', color: colors.defaultTextColor }}
      />
    </Screen>
  );
}

const Screen = styled(View, { flex: 1, backgroundColor: theme.colors.backgroundColor });
