/*
 * Draws a titled row with a radio icon at its end and leaves the selection to its parent: it holds
 * no state, so a press shows only once the parent passes a new `selected`.
 */
import { Touchable } from '@/ui/accessibility/Touchable';
import { RadioIcon } from '@/ui/icons/radioIcons';
import { SubheadEmphasized } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { rowStyle } from '../Row';

interface ChoiceRowProps {
  title: string;
  selected: boolean;
  onPress: () => void;
}

/** One of a few choices; the whole row is its button. */
export function ChoiceRow({ title, selected, onPress }: ChoiceRowProps) {
  const { primary, chevronColor } = useTheme().colors;
  return (
    <Touchable accessibilityState={{ selected }} onPress={() => onPress()} style={rowStyle}>
      <SubheadEmphasized style={{ flex: 1 }}>{title}</SubheadEmphasized>
      <RadioIcon fill={selected ? primary : chevronColor} isSelected={selected} />
    </Touchable>
  );
}
