/*
 * Draws a centred placeholder: a fixed heading with a name below it. Mounted as a route's
 * component, it takes the name from the route itself, so one component can serve any number of
 * routes.
 */
import { useRoute } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { useTheme } from '../theme/ThemeProvider';

export function NotYetBuiltScreen() {
  return <NotYetBuilt name={useRoute().name} />;
}

/**
 * Takes the name as a prop and calls no navigation hook, so it can also be drawn outside a screen,
 * where `useRoute` would throw.
 */
export function NotYetBuilt({ name }: { name: string }) {
  const { colors } = useTheme();
  return (
    <View style={[styles.screen, { backgroundColor: colors.backgroundColor }]}>
      <Text accessibilityRole="header" style={[styles.title, { color: colors.defaultTextColor }]}>
        This part isn’t built yet
      </Text>
      <Text style={[styles.name, { color: colors.defaultTextColor }]}>{name}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 32, gap: 8 },
  title: { fontSize: 20, fontWeight: '600', textAlign: 'center' },
  name: { fontSize: 14, opacity: 0.7 },
});
