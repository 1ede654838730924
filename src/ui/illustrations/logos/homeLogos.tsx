/*
 * Draws the logos of the home edition in the 130 by 80 box that `Logo` sets up, and lists them by
 * illustration name for the loader in `drawings.ts`. Lettering comes as ready outlines from
 * `words`, which `Word` shrinks to a tenth, so no font is needed. Later elements cover earlier
 * ones, so the order within a logo is part of the picture.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import type { Drawing, HomeLogo } from '../drawings';
import { words } from './homeWords';
import { Logo, type LogoProps, Word } from './Logo';

/**
 * The tools on the white house have the blue of the ground and so look cut out; they must come
 * after the house. Its stroke, in the colour of its fill, only rounds the corners.
 */
const RepairPartner = (room: LogoProps) => (
  <Logo {...room}>
    <Rect width={130} height={80} rx={12} fill="#0070B9" />
    <Path
      d="M65 10 45 27v16a3 3 0 0 0 3 3h34a3 3 0 0 0 3-3V27Z"
      fill="#fff"
      stroke="#fff"
      strokeWidth={3}
      strokeLinejoin="round"
    />
    <Path d="m57 41 10-11" stroke="#0070B9" strokeWidth={5} strokeLinecap="round" />
    <Path d="M73.5 20.5 69 25l1 3 3 1 4.5-4.5a7 7 0 1 1-4-4Z" fill="#0070B9" />
    <Word outline={words.quenbyHome} color="#fff" />
  </Logo>
);

/**
 * The arc leaves the ring open on the right, where the tick passes out. The tick comes later and
 * covers the ring's upper end.
 */
const Quenby = (room: LogoProps) => (
  <Logo {...room}>
    <Path d="M76 17a14 14 0 1 0 2.5 11" stroke="#0070B9" strokeWidth={6} strokeLinecap="round" fill="none" />
    <Path
      d="m59 24 6 6 15-16"
      stroke="#2BB3A3"
      strokeWidth={6}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
    <Word outline={words.quenby} color="#0070B9" />
  </Logo>
);

/**
 * The wheels are centred at y 35, the lower edge of the body, so half of each hangs below it.
 * Painted last, their white stroke sets them off from the body.
 */
const Selvane = (room: LogoProps) => (
  <Logo {...room}>
    <Path
      d="M40 13a4 4 0 0 1 4-4h31c3 0 4 2 5 4l4 8 6 3a4 4 0 0 1 2 4v5a2 2 0 0 1-2 2H42a2 2 0 0 1-2-2Z"
      fill="#1F6F5C"
    />
    <Path d="M40 24h27v4H40Z" fill="#E9A23B" />
    <Rect x={47} y={14} width={14} height={7} rx={2} fill="#fff" />
    <Path d="M71 14h4l4 8h-8Z" fill="#fff" />
    <G fill="#17352E" stroke="#fff" strokeWidth={2}>
      <Circle cx={52} cy={35} r={5} />
      <Circle cx={80} cy={35} r={5} />
    </G>
    <Word outline={words.selvane} color="#1F6F5C" />
  </Logo>
);

/**
 * The sign both Wendrix logos share. The pale stroke comes first, so that the darker zigzag lies
 * over it where they meet.
 */
const WendrixSign = () => (
  <G strokeWidth={7} strokeLinecap="round" strokeLinejoin="round" fill="none">
    <Path d="m20 51 10-22" stroke="#F7A072" />
    <Path d="m7 29 7 22 7-15 7 15" stroke="#D9480F" />
  </G>
);

const Wendrix = (room: LogoProps) => (
  <Logo {...room}>
    <WendrixSign />
    <Word outline={words.wendrix} color="#3A1F14" />
  </Logo>
);

/**
 * `Word` shifts after scaling, so `y` counts in units of the box: -8 lifts the name by 8 and makes
 * room for the second line.
 */
const WendrixEmbedded = (room: LogoProps) => (
  <Logo {...room}>
    <WendrixSign />
    <Word outline={words.wendrix} color="#3A1F14" y={-8} />
    <Word outline={words.embedded} color="#D9480F" />
  </Logo>
);

/**
 * The white letters need the dark shield beneath them, so they come after it.
 */
const Trelmoor = (room: LogoProps) => (
  <Logo {...room}>
    <Path d="M4 28a5 5 0 0 1 5-5h24a5 5 0 0 1 5 5v20c0 7-9 9-17 14C13 57 4 55 4 48Z" fill="#12355B" />
    <Word outline={words.kx} color="#fff" y={-2} />
    <Word outline={words.trelmoor} color="#12355B" />
  </Logo>
);

/**
 * The two wings mirror each other about y 23, the middle of the bar that runs from 9 to 37.
 * Mirroring flips the arc's sweep flag, 1 in the upper wing and 0 in the lower.
 */
const Kovrith = (room: LogoProps) => (
  <Logo {...room}>
    <Rect x={49} y={9} width={9} height={28} rx={1.5} fill="#0F766E" />
    <Path d="M61 9h20a20 14 0 0 1-20 14Z" fill="#0F766E" />
    <Path d="M61 37h20a20 14 0 0 0-20-14Z" fill="#5CC4B8" />
    <Word outline={words.kovrith} color="#12413D" />
  </Logo>
);

/**
 * One arrow head three times, each 14 units further right and darker than the last.
 */
const Gorvant = (room: LogoProps) => (
  <Logo {...room}>
    <G strokeWidth={6.5} strokeLinecap="round" strokeLinejoin="round" fill="none">
      <Path d="m46 14 11 10-11 10" stroke="#EDB0A8" />
      <Path d="m60 14 11 10-11 10" stroke="#DB5F5F" />
      <Path d="m74 14 11 10-11 10" stroke="#B4232A" />
    </G>
    <Word outline={words.gorvant} color="#B4232A" />
  </Logo>
);

/**
 * The wave spans the disc from x 5 to 37 and fills its lower half; the light dot stays above it.
 */
const Plimsa = (room: LogoProps) => (
  <Logo {...room}>
    <Circle cx={21} cy={40} r={16} fill="#14A3B8" />
    <Path d="M5 41c6-6 10-6 16-1s10 5 16 0c0 9-7 16-16 16S5 49 5 41Z" fill="#0B5566" />
    <Circle cx={26} cy={32} r={3.5} fill="#fff" />
    <Word outline={words.plimsa} color="#0B5566" />
  </Logo>
);

const Vqj = (room: LogoProps) => (
  <Logo {...room}>
    <Circle cx={24} cy={42} r={18} fill="#2E7D32" />
    <Path
      d="M27 29 16 45h7l-2 11 12-17h-7Z"
      fill="#FFD23F"
      stroke="#FFD23F"
      strokeWidth={1.5}
      strokeLinejoin="round"
    />
    <Word outline={words.vqj} color="#1C4E20" />
    <Word outline={words.energy} color="#2E7D32" />
  </Logo>
);

/**
 * The leaf starts at its stem, 0 0, so a rotation turns it about the point where it is attached.
 */
const leaf = 'M0 0c1-7 6-11 13-11 0 7-5 12-13 11Z';

/**
 * Each leaf is turned at its stem first and then moved to the twig; the other way round, the turn
 * would swing it off its place. Negative angles raise a leaf, and the two positive ones make the
 * smaller leaves hang below.
 */
const Branthe = (room: LogoProps) => (
  <Logo {...room}>
    <Path d="M42 36c14 2 30-2 44-16" stroke="#3B2F63" strokeWidth={2.5} strokeLinecap="round" fill="none" />
    <G fill="#7A9E3F">
      <Path d={leaf} transform="translate(54 36) rotate(-30)" />
      <Path d={leaf} transform="translate(67 33) rotate(-38)" />
      <Path d={leaf} transform="translate(80 25) rotate(-20)" />
      <Path d={leaf} transform="translate(60 36) rotate(62) scale(0.85)" />
      <Path d={leaf} transform="translate(73 30) rotate(52) scale(0.85)" />
    </G>
    <Word outline={words.branthe} color="#3B2F63" />
  </Logo>
);

/**
 * Both arms are 17 long and cross at 113, 35.5, to the right of the word the two Skelvo logos
 * share.
 */
const Plus = ({ color }: { color: string }) => (
  <Path d="M113 27v17M104.5 35.5h17" stroke={color} strokeWidth={6} strokeLinecap="round" />
);

const SkelvoAustralia = (room: LogoProps) => (
  <Logo {...room}>
    <Word outline={words.skelvo} color="#3D3BB3" />
    <Plus color="#F2762E" />
    <Word outline={words.australia} color="#5F6072" />
  </Logo>
);

const SkelvoNewZealand = (room: LogoProps) => (
  <Logo {...room}>
    <Word outline={words.skelvo} color="#3D3BB3" />
    <Plus color="#1F9D6B" />
    <Word outline={words.newZealand} color="#5F6072" />
  </Logo>
);

/**
 * `HomeLogo` is what remains of the logo names without the mobile ones, so a new logo name that
 * isn't listed as mobile fails the type check until it has an entry here.
 */
export const homeLogos: Record<HomeLogo, Drawing> = {
  logoRepairPartner: RepairPartner,
  logoQuenby: Quenby,
  logoSelvane: Selvane,
  logoWendrixEmbedded: WendrixEmbedded,
  logoTrelmoor: Trelmoor,
  logoKovrith: Kovrith,
  logoGorvant: Gorvant,
  logoPlimsa: Plimsa,
  logoVqj: Vqj,
  logoBranthe: Branthe,
  logoWendrix: Wendrix,
  logoSkelvoAustralia: SkelvoAustralia,
  logoSkelvoNewZealand: SkelvoNewZealand,
};
