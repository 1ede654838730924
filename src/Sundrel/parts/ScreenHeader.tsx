/*
 * Draws a header row with an optional centred title and an optional back arrow. The arrow is
 * positioned absolutely, so it takes no room and the title stays centred with or without it.
 */
import { StyleSheet, View } from 'react-native';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { BackArrow } from '@/ui/buttons/BackArrow';
import { colors } from '../kit/colors';
import { Text } from '../kit/Text';

interface ScreenHeaderProps {
  /**
   * Shown unless this is false. A press goes one step back in the navigation if no onPressBack is
   * given.
   */
  showBackButton?: boolean;
  /** In place of the step back. */
  onPressBack?: () => void;
  /**
   * When absent or empty, no text is drawn, and the minimum height keeps the row open for the
   * arrow.
   */
  title?: string;
}

export function ScreenHeader({ showBackButton = true, onPressBack, title }: ScreenHeaderProps) {
  const navigation = useAppNavigation();
  return (
    <View style={styles.row}>
      {title ? (
        <Text variant="body1" style={styles.title}>
          {title}
        </Text>
      ) : null}
      {showBackButton && (
        <BackArrow
          fill={colors.primary}
          style={styles.back}
          onPress={onPressBack ?? (() => navigation.goBack())}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 52, paddingVertical: 16, justifyContent: 'center' },
  title: { textAlign: 'center', fontWeight: '600', color: colors.primary },
  back: { position: 'absolute', left: 16, top: 10 },
});
