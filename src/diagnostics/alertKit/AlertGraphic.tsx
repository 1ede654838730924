import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Backdrop, Scene } from '@/ui/illustrations/pieces/Scene';

/** The frame of an alert's picture. What it holds is drawn on the soft ground, around (145, 110). */
export const AlertGraphic = ({ height = 150, children }: PropsWithChildren<{ height?: number }>) => (
  <View style={styles.frame} aria-hidden>
    <Scene width={height * 1.28} height={height}>
      <Backdrop />
      {children}
    </Scene>
  </View>
);

const styles = StyleSheet.create({ frame: { marginVertical: 8, minHeight: 100, alignItems: 'center' } });
