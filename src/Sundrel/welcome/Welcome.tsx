/*
 * Shows the greeting and two buttons, and leaves to its parent what each of them does. It holds no
 * state and returns a fragment, so the two blocks become direct children of the parent's view,
 * whose layout spreads them apart.
 */
import { StyleSheet, View } from 'react-native';
import { localize } from '@/localization/localize';
import { Button } from '../kit/Button';
import { Text } from '../kit/Text';

interface WelcomeProps {
  onPrimaryAction: () => void;
  onSecondaryAction: () => void;
}

export const Welcome = ({ onPrimaryAction, onSecondaryAction }: WelcomeProps) => (
  <>
    <View style={styles.block}>
      <Text variant="title1" accessibilityRole="header">
        {localize('TITLE')('Welcome to Sundrel!')}
      </Text>
      <Text variant="body">
        {localize('LABEL')(
          'We selected some amazing services for you to enjoy the moment you enrolled, or you can customize your services.',
        )}
      </Text>
    </View>
    <View style={styles.block}>
      <Button title={localize('BUTTON')('Show me how')} onPress={onPrimaryAction} />
      <Button
        variant="secondary"
        title={localize('BUTTON')('View default services')}
        onPress={onSecondaryAction}
      />
    </View>
  </>
);

/**
 * Both blocks share this style: 16 between their own children, and 16 above each block.
 */
const styles = StyleSheet.create({ block: { gap: 16, marginTop: 16 } });
