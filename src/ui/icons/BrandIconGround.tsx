import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { isDarkThemeEnable } from '../theme/isDarkThemeEnable';

/** `primaryMain` stays dark in the dark scheme: there an icon in it stands on a light tile of its own size. */
export function BrandIconGround({ children }: PropsWithChildren) {
  if (!isDarkThemeEnable()) return children;
  return (
    <View style={styles.tile}>
      <View style={styles.icon}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { borderRadius: 10, backgroundColor: '#CCE2F1' },
  icon: { transform: [{ scale: 0.72 }] },
});
