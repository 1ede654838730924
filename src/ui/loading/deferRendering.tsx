/*
 * Wraps a component so that its first render gives nothing, or a centred loader, and the component
 * itself mounts once a counter of animation frames has run out. The counter starts in an effect,
 * after the placeholder has been rendered, and its state then switches the wrapper over.
 */
import { type ComponentType, type FunctionComponent, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isAndroid } from '@/platform/operatingSystem';
import { useTheme } from '../theme/ThemeProvider';
import { BusyIndicator } from './BusyIndicator';
import { useLateColor } from './useLateColor';

/** Draws a component only after some frames, so that what is costly doesn't hold up a transition. */
export function deferRendering<Props extends object>(
  Component: ComponentType<Props>,
  { frames = 1, indicator = false }: { frames?: number; indicator?: boolean },
): FunctionComponent<Props> {
  const Deferred = (props: Props) => {
    const isReady = useHasWaited(frames);
    if (isReady) return <Component {...props} />;
    return indicator ? <Indicator /> : null;
  };
  return Deferred;
}

function useHasWaited(frames: number): boolean {
  const [hasWaited, setWaited] = useState(false);
  useEffect(() => {
    let request: number | undefined;
    const count = (frame: number) => {
      // The count starts at 1: with frames = 1 the state is set in the effect itself, with 3 two
      // animation frames pass first.
      if (frame >= frames) setWaited(true);
      else request = requestAnimationFrame(() => count(frame + 1));
    };
    count(1);
    // Each step overwrites the request, so unmounting cancels the one that is still pending.
    return () => {
      if (request !== undefined) cancelAnimationFrame(request);
    };
  }, [frames]);
  return hasWaited;
}

function Indicator() {
  const { primary } = useTheme().colors;
  // The loader is transparent for its first 300 ms, so a short wait shows none.
  const color = useLateColor(isAndroid ? primary : undefined);
  return (
    <View style={styles.waiting}>
      <BusyIndicator size="large" color={color} />
    </View>
  );
}

const styles = StyleSheet.create({ waiting: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
