/*
 * Gives the trade-in steps their shared look: a wide centred button, an italic note, a card of
 * instructions and a group of radio buttons. The pieces hold no state of their own, so a press or
 * a choice goes straight back to the parent through its callback.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { Body1 } from '@/ui/text/typography';
import { styled } from '@/ui/theme/styled';
import { type Instruction, InstructionList } from '../../parts/InstructionList';
import { MultiItemCalloutCard } from '../../parts/MultiItemCalloutCard';
import { RadioButtonWithLabel } from '../../parts/RadioButtonWithLabel';

export const stepButtonStyle = { width: '90%', alignSelf: 'center' } as const;

/**
 * The props come after the default style, so a caller's own style replaces the width and the
 * centring altogether. To keep them, combine it with stepButtonStyle.
 */
export const StepButton = (button: ComponentProps<typeof DarkButton>) => (
  <DarkButton style={stepButtonStyle} {...button} />
);

export const Note = styled(Body1, { fontStyle: 'italic' });

interface StepsCardProps extends ComponentProps<typeof InstructionList> {
  title: string;
  instructions: readonly Instruction[];
}

export const StepsCard = ({ title, ...list }: StepsCardProps) => (
  <MultiItemCalloutCard
    sections={[{ title, alwaysExpanded: true, children: <InstructionList {...list} /> }]}
  />
);

interface ChoiceProps<Value> {
  label: string;
  /**
   * The values must differ, because each is also the React key of its row.
   */
  options: readonly { value: Value; text: string }[];
  /**
   * When absent, no row is selected, since a string value never equals undefined.
   */
  selected?: Value;
  onSelect: (value: Value) => void;
}

export const Choice = <Value extends string>({ label, options, selected, onSelect }: ChoiceProps<Value>) => (
  <View accessibilityRole="radiogroup" accessibilityLabel={label} style={styles.choice}>
    {options.map(({ value, text }, place) => (
      <RadioButtonWithLabel
        key={value}
        isSelected={value === selected}
        onPressOption={() => onSelect(value)}
        radioButtonOptionLabel={text}
        radioButtonOptionValue={value}
        optionIndex={place}
        optionListLength={options.length}
      />
    ))}
  </View>
);

// The rows bring margins of their own.
const styles = StyleSheet.create({ choice: { marginHorizontal: -16, marginTop: -8 } });
