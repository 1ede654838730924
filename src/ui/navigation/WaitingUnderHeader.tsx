import { Header } from '@react-navigation/elements';
import { StyleSheet, View } from 'react-native';
import { useDefaultScreenOptions } from '../header/useDefaultScreenOptions';
import { useDefaultTabScreenOptions } from '../header/useDefaultTabScreenOptions';
import { Waiting } from './lazyScreen';

/** Stands for a tab whose stack is still loading, with the header that the stack will have. */
export function WaitingUnderHeader({ title }: { title: string }) {
  const options = { ...useDefaultScreenOptions(), ...useDefaultTabScreenOptions() };
  return (
    <View style={styles.screen}>
      <Header {...options} title={title} />
      <Waiting />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
