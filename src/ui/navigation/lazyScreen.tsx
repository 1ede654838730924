import { type ComponentType, lazy, type ReactNode, Suspense } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

type Components<Module> = {
  // biome-ignore lint/suspicious/noExplicitAny: any component of a module can be loaded
  [Key in keyof Module]: Module[Key] extends ComponentType<any> ? Key : never;
}[keyof Module];

/** A component whose script is loaded when it is first shown: `lazyScreen(() => import('./X'), 'X')`. */
export function lazyScreen<Module, Key extends Components<Module>>(
  load: () => Promise<Module>,
  name: Key,
  waiting: ReactNode = <Waiting />,
): Module[Key] {
  const Loaded = lazy(async () => ({ default: (await load())[name] as ComponentType<object> }));
  // biome-ignore lint/correctness/noComponentHookFactories: called once for each screen, while modules load
  const Screen = (props: object) => (
    <Suspense fallback={waiting}>
      <Loaded {...props} />
    </Suspense>
  );
  Screen.displayName = String(name);
  return Screen as Module[Key];
}

const Waiting = () => (
  <View style={styles.waiting}>
    <ActivityIndicator />
  </View>
);

const styles = StyleSheet.create({
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
