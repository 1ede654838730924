import { useDimensions } from '../screen/useDimensions';

/** For a picture between the texts and the buttons of a screen: where they leave too little room, it is smaller. */
export function usePictureHeight(largest: number): number {
  const { height, fontScale } = useDimensions().window;
  return Math.min(largest, Math.max(height - 450 * fontScale, 100));
}
