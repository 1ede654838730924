import { Announced } from '@/ui/accessibility/Announced';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { Body1, Title3 } from '@/ui/text/typography';
import { panelButton, StatusPanel } from './StatusPanel';

export interface StatusButton {
  title: string;
  /** Without it the button isn't shown. */
  onPress?: () => void;
  disabled?: boolean;
  secondary?: boolean;
}

interface CompletedStateProps {
  title: string;
  description: string;
  buttons?: StatusButton[];
}

/** A state in which nothing moves, and what the user can do about it. */
export const CompletedState = ({ title, description, buttons = [] }: CompletedStateProps) => (
  <StatusPanel>
    <Announced as={Title3} accessibilityRole="header">
      {title}
    </Announced>
    <Body1>{description}</Body1>
    {buttons.map(
      ({ onPress, ...look }) =>
        onPress && <DarkButton key={look.title} {...look} onPress={() => onPress()} style={panelButton} />,
    )}
  </StatusPanel>
);
