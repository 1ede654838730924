import type { ComponentProps, PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Container } from '@/ui/screen/Container';

type AlertScreenProps = PropsWithChildren<Pick<ComponentProps<typeof Container>, 'scrollViewProps'>>;

/** The body of every alert's screen. */
export const AlertScreen = ({ scrollViewProps, children }: AlertScreenProps) => (
  <Container scrollViewProps={scrollViewProps}>
    <View style={styles.content}>{children}</View>
  </Container>
);

const styles = StyleSheet.create({ content: { marginTop: 48 } });
