/*
 * Draws two people in two round frames, joined by two dotted arcs, on a 217 by 150 canvas. `Round`
 * paints a disc and cuts its children off at the rim, but does not move them, so they are placed
 * in the coordinates of the whole scene. The arcs stand outside both frames and are therefore not
 * cut.
 */
import { type PropsWithChildren, useId } from 'react';
import { Circle, ClipPath, Defs, G, Path, Rect } from 'react-native-svg';
import type { Drawing } from '../drawings';
import { Person } from '../pieces/Person';
import { usePictureColors } from '../pieces/pictureColors';
import { Scene } from '../pieces/Scene';

/** An analyst with a headset, on the phone with a user. */
export const TechSupportCall: Drawing = (room) => {
  const colors = usePictureColors();
  return (
    <Scene {...room} size={[217, 150]}>
      <Round x={54} y={88} color={colors.light}>
        <Person x={54} y={148} hair="short" shirt={colors.main} />
        <Path
          d="M74 144c10-10 14-24 10-44"
          stroke={colors.main}
          strokeWidth={17}
          strokeLinecap="round"
          fill="none"
        />
        <Rect x={70} y={66} width={12} height={32} rx={4} fill={colors.ink} transform="rotate(14 76 82)" />
        <Path d="M74 82h12a5 5 0 0 1 5 5v10a8 8 0 0 1-16 0Z" fill={colors.skin} />
      </Round>
      <Round x={163} y={62} color={colors.soft}>
        <Person x={163} y={122} hair="bun" shirt={colors.deep} hasDeepSkin hasHeadset />
      </Round>
      <Path
        d="M62 28c6-12 18-18 32-17"
        stroke={colors.main}
        strokeWidth={4}
        strokeLinecap="round"
        strokeDasharray="0.1 8"
        fill="none"
      />
      <Path
        d="M156 122c-6 12-18 18-32 17"
        stroke={colors.main}
        strokeWidth={4}
        strokeLinecap="round"
        strokeDasharray="0.1 8"
        fill="none"
      />
    </Scene>
  );
};

/**
 * Clips with the same centre and radius as the disc it paints. In the left frame the circle ends
 * at y 140 (88 + 52), so whatever the person placed at y 148 has below the rim does not show.
 */
function Round({ x, y, color, children }: PropsWithChildren<{ x: number; y: number; color: string }>) {
  // The clip path is found by its id, and the scene draws two frames: with a shared id, one could
  // be cut by the other's circle.
  const id = useId();
  return (
    <>
      <Defs>
        <ClipPath id={id}>
          <Circle cx={x} cy={y} r={52} />
        </ClipPath>
      </Defs>
      <Circle cx={x} cy={y} r={52} fill={color} />
      <G clipPath={`url(#${id})`}>{children}</G>
    </>
  );
}
