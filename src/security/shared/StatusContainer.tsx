/*
 * Gives the status all the height that is left over, which pushes the blurb down to the bottom
 * when the content is short.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Container } from '@/ui/screen/Container';
import { Blurb } from './Blurb';

/** A screen's body with the vendor's blurb at its foot. */
export const StatusContainer = ({ children }: PropsWithChildren) => (
  <Container contentContainerStyle={styles.content}>
    <View style={styles.status}>{children}</View>
    <Blurb />
  </Container>
);

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  status: { flexGrow: 1, paddingTop: 48 },
});
