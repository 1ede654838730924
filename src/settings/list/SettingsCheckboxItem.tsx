/*
 * Draws a settings row with a checkbox at its right. It keeps no state: the box shows the value it
 * is given, and a tap only reports the wanted one through onChange.
 */
import { Checkbox } from '@/ui/selection/Checkbox';
import { Container, RowContent } from './rowPieces';

interface SettingsCheckboxItemProps {
  title: string;
  description?: string;
  value: boolean;
  onChange: (value: boolean) => void;
}

export const SettingsCheckboxItem = ({ title, description, value, onChange }: SettingsCheckboxItemProps) => (
  <Container>
    <RowContent title={title} description={description}>
      <Checkbox accessibilityLabel={title} isSelected={value} onValueChange={onChange} />
    </RowContent>
  </Container>
);
