import type { ComponentProps, PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { isBrowser } from '@/platform/operatingSystem';
import { Container } from '@/ui/screen/Container';

type AlertScreenProps = PropsWithChildren<Pick<ComponentProps<typeof Container>, 'scrollViewProps'>>;

/** Some alerts have no control that a browser's keyboard could scroll from. */
const byKeyboard = isBrowser ? ({ tabIndex: 0 } as const) : {};

/** The body of every alert's screen. */
export const AlertScreen = ({ scrollViewProps, children }: AlertScreenProps) => (
  <Container location="Alert" scrollViewProps={{ ...byKeyboard, ...scrollViewProps }}>
    <View style={styles.content}>{children}</View>
  </Container>
);

const styles = StyleSheet.create({ content: { marginTop: 48 } });
