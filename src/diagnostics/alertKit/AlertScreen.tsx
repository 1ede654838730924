import { useRoute } from '@react-navigation/native';
import type { ComponentProps, PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { isBrowser } from '@/platform/operatingSystem';
import { Container } from '@/ui/screen/Container';

type AlertScreenProps = PropsWithChildren<Pick<ComponentProps<typeof Container>, 'scrollViewProps'>>;

/** Some alerts have no control that a browser's keyboard could scroll from. */
const byKeyboard = isBrowser ? ({ tabIndex: 0 } as const) : {};

/** The body of every alert's screen. The next alert of a kind takes the place of the last one, and starts at its top. */
export function AlertScreen({ scrollViewProps, children }: AlertScreenProps) {
  const { params } = useRoute();
  return (
    <Container
      key={JSON.stringify(params)}
      location="Alert"
      scrollViewProps={{ ...byKeyboard, ...scrollViewProps }}
    >
      <View style={styles.content}>{children}</View>
    </Container>
  );
}

const styles = StyleSheet.create({ content: { marginTop: 48 } });
