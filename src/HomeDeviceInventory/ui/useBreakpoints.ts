import { useMemo } from 'react';
import type { DimensionValue } from 'react-native';
import { useDimensions } from '@/ui/screen/useDimensions';

export type Breakpoints = Record<'smPlus' | 'mdPlus' | 'lgPlus', boolean>;

export function useBreakpoints(): Breakpoints {
  const { width } = useDimensions().window;
  const [smPlus, mdPlus, lgPlus] = [width >= 576, width >= 768, width >= 992];
  return useMemo(() => ({ smPlus, mdPlus, lgPlus }), [smPlus, mdPlus, lgPlus]);
}

/** Of the column that holds a page's content. */
export function columnWidth({ smPlus, lgPlus }: Breakpoints): DimensionValue {
  if (lgPlus) return '70%';
  return smPlus ? '85%' : '100%';
}
