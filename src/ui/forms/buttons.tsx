import { useContext } from 'react';
import { Keyboard, type StyleProp, type ViewStyle } from 'react-native';
import { DarkButton } from '../buttons/PillButtons';
import { TextButton } from '../buttons/TextButton';
import type { FormFields } from '../inputs/formFieldState';
import { FormContext, useSubmitGate } from './Form';

interface FormButtonProps {
  title: string;
  /** Gets what the fields of the form hold. */
  onPress: (fields: FormFields) => void;
  type?: 'primary' | 'text';
  secondary?: boolean;
  disabled?: boolean;
  isLoading?: boolean;
  testID?: string;
  style?: StyleProp<ViewStyle>;
}

/** Ends a form whatever its fields hold. */
export function ExtraButton({ title, onPress, type = 'primary', testID, ...look }: FormButtonProps) {
  const { fields } = useContext(FormContext);
  const press = () => onPress(fields);
  if (type === 'text') return <TextButton text={title} onPress={press} testID={testID} />;
  return <DarkButton {...look} title={title} onPress={press} testID={testID} />;
}

/** Ends a form only when all of its fields are valid. */
export function SubmitButton({ onPress, ...button }: FormButtonProps) {
  const canSubmit = useSubmitGate();
  return (
    <ExtraButton
      {...button}
      onPress={(fields) => {
        // The errors of the fields would stay behind it.
        Keyboard.dismiss();
        if (canSubmit()) onPress(fields);
      }}
    />
  );
}
