/*
 * Shows a numbered list in a callout card, with an optional action below it. The callout card
 * isn't a button, so the action takes its own presses.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Touchable } from '../accessibility/Touchable';
import { NumberedList } from '../text/NumberedList';
import { Body1, Subhead } from '../text/typography';
import { styled, theme } from '../theme/styled';
import { CalloutCard } from './CalloutCard';

interface InstructionsCardProps {
  title: string;
  instructions: readonly ReactNode[];
  actionViewConfig?: { text: string; onPress: () => void };
}

/**
 * Upper-casing follows the device's language: in Turkish an 'i' becomes a dotted capital.
 */
export const InstructionsCard = ({ title, instructions, actionViewConfig }: InstructionsCardProps) => (
  <CalloutCard title={title.toLocaleUpperCase()}>
    <NumberedList lines={instructions} NumberText={Body1} />
    {actionViewConfig && (
      <Touchable testID="action-view" style={styles.action} onPress={actionViewConfig.onPress}>
        <ActionText>{actionViewConfig.text}</ActionText>
      </Touchable>
    )}
  </CalloutCard>
);

const ActionText = styled(Subhead, { color: theme.colors.primary });

/**
 * A height of 48 makes the short text easier to hit. The negative margin takes back 12 of the
 * callout's padding of 16.
 */
const styles = StyleSheet.create({
  action: { alignSelf: 'flex-end', justifyContent: 'center', minHeight: 48, marginBottom: -12 },
});
