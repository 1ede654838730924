import { type PropsWithChildren, useId } from 'react';
import Svg, { ClipPath, Defs, G, Path } from 'react-native-svg';
import { usePictureColors } from './pictureColors';

interface SceneProps {
  /** The room that the caller gives. */
  width: number | '100%';
  height: number | '100%';
  /** The size in which it is drawn. Without it, what shows is the backdrop and what reaches over it a little. */
  size?: readonly [width: number, height: number];
}

export const Scene = ({ width, height, size, children }: PropsWithChildren<SceneProps>) => (
  <Svg width={width} height={height} viewBox={size ? `0 0 ${size[0]} ${size[1]}` : '16 10 252 198'}>
    {children}
  </Svg>
);

const blob =
  'M38 62C58 22 110 8 160 14c54 6 98 38 102 90 4 54-36 96-96 102-56 6-114 0-138-46-16-32-2-74 10-98Z';

/** The soft ground that the subjects stand on, and here and there reach over. */
export const Backdrop = () => <Path d={blob} fill={usePictureColors().ground} />;

/** For arms and the like: they end where the backdrop ends at the bottom. */
export function CutToBackdrop({ children }: PropsWithChildren) {
  const id = useId();
  return (
    <>
      <Defs>
        <ClipPath id={id}>
          <Path d={`${blob}M0 0h280v110H0Z`} />
        </ClipPath>
      </Defs>
      <G clipPath={`url(#${id})`}>{children}</G>
    </>
  );
}

/** A four-pointed star, for things that are new or work well. */
export const Sparkle = ({ x, y, size, color }: { x: number; y: number; size: number; color: string }) => (
  <Path
    d="M0-10C1-3 3-1 10 0 3 1 1 3 0 10-1 3-3 1-10 0-3-1-1-3 0-10Z"
    transform={`translate(${x} ${y}) scale(${size / 20})`}
    fill={color}
  />
);

/** For paths that are only a line. */
export const line = { fill: 'none', strokeLinecap: 'round', strokeLinejoin: 'round' } as const;
