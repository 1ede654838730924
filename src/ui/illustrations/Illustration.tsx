import { useEffect, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { IllustrationName } from '@/config/illustrationNames';
import { askAfter, whenAnswered } from '@/services/helpers/whenAnswered';
import { type Drawings, drawingsNow, loadDrawings } from './drawings';

interface IllustrationProps {
  name: IllustrationName;
  width: number;
  height: number;
  style?: StyleProp<ViewStyle>;
}

/**
 * A picture in the tenant's colours, as large as it fits into the given room. The room is kept while the drawing
 * loads, and stays empty until it can be loaded. Screen readers pass it over.
 */
export function Illustration({ name, width, height, style }: IllustrationProps) {
  const Drawing = useDrawings(name)?.[name];
  return (
    <View aria-hidden style={[{ width, height }, style]}>
      {Drawing && <Drawing width={width} height={height} />}
    </View>
  );
}

function useDrawings(name: IllustrationName): Drawings | undefined {
  const [, setLoaded] = useState<Drawings>();
  const drawings = drawingsNow(name);
  const isLoaded = drawings !== undefined;
  useEffect(() => {
    if (isLoaded) return;
    const load = () => loadDrawings(name);
    const retry = () => {
      drop = askAfter(3000, load, setLoaded, retry);
    };
    let drop = whenAnswered(load(), setLoaded, retry);
    return () => drop();
  }, [name, isLoaded]);
  return drawings;
}
