import { type ComponentType, type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { localize } from '@/localization/localize';
import { Announced } from '../accessibility/Announced';
import { DarkButton } from '../buttons/PillButtons';
import { BusyIndicator } from '../loading/BusyIndicator';
import { useLateColor } from '../loading/useLateColor';
import { Body } from '../text/typography';
import { useTheme } from '../theme/ThemeProvider';

type Components<Module> = {
  // biome-ignore lint/suspicious/noExplicitAny: any component of a module can be loaded
  [Key in keyof Module]: Module[Key] extends ComponentType<any> ? Key : never;
}[keyof Module];

/** A component that can be fetched before it is shown. */
export interface Preloadable {
  preload?: () => Promise<void>;
}

/**
 * A component whose script is loaded when it is first shown: `lazyScreen(() => import('./X'), 'X')`. React's own
 * `lazy` would show the waiting for at least 300 milliseconds, however fast the script comes.
 */
export function lazyScreen<Module, Key extends Components<Module>>(
  load: () => Promise<Module>,
  name: Key,
  waiting: ReactNode = <Waiting />,
): Module[Key] & Preloadable {
  let Loaded: ComponentType<object> | undefined;
  const preload = async () => {
    Loaded = (await load())[name] as ComponentType<object>;
  };
  // biome-ignore lint/correctness/noComponentHookFactories: called once for each screen, while modules load
  const Screen = (props: object) => {
    const [attempt, setAttempt] = useState(0);
    const [failedAttempt, setFailedAttempt] = useState<number>();
    // Not `Loaded` itself: a preload may set it between the drawing and the effect, and nothing would draw again.
    const [hasCome, setHasCome] = useState(!!Loaded);
    useEffect(() => {
      if (hasCome) return;
      preload().then(
        () => setHasCome(true),
        () => setFailedAttempt(attempt),
      );
    }, [attempt, hasCome]);
    if (Loaded) return <Loaded {...props} />;
    return failedAttempt === attempt ? <Failed onRetry={() => setAttempt(attempt + 1)} /> : waiting;
  };
  Screen.displayName = String(name);
  return Object.assign(Screen, { preload }) as unknown as Module[Key] & Preloadable;
}

/** Stands where a screen will be. */
export function Waiting({ isColoured = false }) {
  const { colors } = useTheme();
  const backgroundColor = isColoured ? colors.navigationBar : colors.backgroundColor;
  const color = useLateColor(isColoured ? colors.onNavigationBar : colors.primary);
  return (
    <View style={[styles.waiting, { backgroundColor }]}>
      <BusyIndicator size="large" color={color} />
    </View>
  );
}

/** For screens in the colour of their header. */
export const colouredWaiting = <Waiting isColoured />;

const Failed = ({ onRetry }: { onRetry: () => void }) => (
  <View style={styles.waiting}>
    <Announced as={Body} accessibilityRole="alert" style={styles.text}>
      {localize('TITLE')('An error occurred, please check your connection and try again')}
    </Announced>
    <DarkButton title={localize('BUTTON')('Try Again')} onPress={onRetry} />
  </View>
);

const styles = StyleSheet.create({
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 32 },
  text: { textAlign: 'center' },
});
