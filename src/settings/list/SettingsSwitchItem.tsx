/*
 * Draws a settings row with a switch in the theme's colours. The value belongs to the caller, so
 * the switch moves for good only when onChange leads to a new value.
 */
import { Switch } from 'react-native';
import { isBrowser } from '@/platform/operatingSystem';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { Container, RowContent } from './rowPieces';

interface SettingsSwitchItemProps {
  title: string;
  description?: string;
  value: boolean;
  onChange: (value: boolean) => void;
}

export function SettingsSwitchItem({ title, description, value, onChange }: SettingsSwitchItemProps) {
  const { primary, white, switchTrackDisabledColor: off } = useTheme().colors;
  return (
    <Container>
      <RowContent title={title} description={description}>
        <Switch
          accessibilityLabel={title}
          value={value}
          onValueChange={onChange}
          trackColor={{ false: off, true: primary }}
          thumbColor={white}
          ios_backgroundColor={value ? primary : off}
          {...(isBrowser && { activeThumbColor: white })}
        />
      </RowContent>
    </Container>
  );
}
