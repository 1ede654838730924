/*
 * Draws a shop scene on a 390 by 141 canvas, in the colours that `usePictureColors` gives.
 * Elements overlap by drawing order alone, so the order of the tags matters: the shelves come
 * first, then the two people, then a hand that holds up a phone, and last the counter, which
 * covers whatever reaches below y 114. Each of the goods stores no y of its own. It is worked out
 * as 52 less its height, so that a 26 high item starts at y 26 and stands on the shelf, whose top
 * is at 52.
 */
import { G, Path, Rect } from 'react-native-svg';
import type { Drawing } from '../drawings';
import { Phone } from '../pieces/devices';
import { Person } from '../pieces/Person';
import { usePictureColors } from '../pieces/pictureColors';
import { Scene } from '../pieces/Scene';
import { TickBadge } from '../pieces/signs';

/** Phones, a tablet and a loudspeaker on the shelves. */
const goods = [
  { x: 20, width: 13, height: 26, rx: 3 },
  { x: 38, width: 22, height: 29, rx: 3 },
  { x: 65, width: 13, height: 20, rx: 6 },
  { x: 314, width: 13, height: 20, rx: 6 },
  { x: 333, width: 13, height: 26, rx: 3 },
  { x: 351, width: 20, height: 26, rx: 3 },
];
/**
 * Top edges of four fingers, 8.5 apart and 8 high, which leaves a gap of 0.5 between them. They
 * are drawn after the phone, so they lie over its left edge at x 172, while the palm is drawn
 * before it and stays behind.
 */
const fingers = [66, 74.5, 83, 91.5];

/** A shop assistant who tests a customer's phone at the counter. */
export const StoreBanner: Drawing = (room) => {
  const colors = usePictureColors();
  return (
    <Scene {...room} size={[390, 141]}>
      <Rect width={390} height={141} fill={colors.pale} />
      <G fill={colors.light}>
        <Rect x={12} y={52} width={74} height={5} rx={2.5} />
        <Rect x={304} y={52} width={74} height={5} rx={2.5} />
        {goods.map((item) => (
          <Rect key={item.x} {...item} y={52 - item.height} />
        ))}
      </G>
      <Person x={118} y={122} hair="short" shirt={colors.main} hasDeepSkin />
      <Path d="m108 85 10 16 10-16" stroke={colors.white} strokeWidth={2.5} fill="none" />
      <Rect x={112} y={100} width={12} height={15} rx={2.5} fill={colors.white} />
      <Person x={276} y={122} hair="long" shirt={colors.soft} />
      <Path
        d="M146 117c10-2 16-12 20-26"
        stroke={colors.main}
        strokeWidth={16}
        strokeLinecap="round"
        fill="none"
      />
      <Path d="M158 90c0-10 4-20 14-24h8v32h-10c-8 0-12-2-12-8Z" fill={colors.deepSkinShade} />
      <Phone x={172} y={18} width={50} screen={colors.white}>
        <TickBadge x={25} y={32} size={22} />
        <Rect x={11} y={54} width={28} height={4} rx={2} fill={colors.soft} />
        <Rect x={11} y={63} width={28} height={4} rx={2} fill={colors.soft} />
        <Rect x={11} y={72} width={18} height={4} rx={2} fill={colors.light} />
      </Phone>
      {fingers.map((y) => (
        <Rect key={y} x={168} y={y} width={13} height={8} rx={4} fill={colors.deepSkin} />
      ))}
      <Path d="M0 118h390v23H0Z" fill={colors.deep} />
      <Path d="M0 114h390v8H0Z" fill={colors.ink} />
    </Scene>
  );
};
