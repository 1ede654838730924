/*
 * Draws the logos of the mobile edition, with the same `Logo` box and `Word` outlines as the home
 * ones, and lists them by illustration name. It is a module of its own so that `drawings.ts` can
 * load it apart from the home logos. Colours are fixed in each drawing, and what comes later
 * covers what came before.
 */
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';
import type { Drawing, MobileLogo } from '../drawings';
import { Logo, type LogoProps, Word } from './Logo';
import { words } from './mobileWords';

/**
 * The moon's tips are 26 apart, so the inner arc of radius 13 is exactly half a circle. The star
 * sits in the hollow it leaves.
 */
const UlmoraMobile = (room: LogoProps) => (
  <Logo {...room}>
    <Path d="M20.7 25A16 16 0 1 0 36.3 45.8 13 13 0 0 1 20.7 25Z" fill="#5A23B9" />
    <Path
      d="M33 23c.6 4.6 1.4 5.4 6 6-4.6.6-5.4 1.4-6 6-.6-4.6-1.4-5.4-6-6 4.6-.6 5.4-1.4 6-6Z"
      fill="#A873F5"
    />
    <Word outline={words.ulmora} color="#3A1580" />
    <Word outline={words.ulmoraMobile} color="#5A23B9" />
  </Logo>
);

/**
 * The pale circle comes first, so that the bar covers its lower part. The larger circle and the
 * bar share a colour and merge into one cloud.
 */
const Nimbrel = (room: LogoProps) => (
  <Logo {...room}>
    <Circle cx={78} cy={27} r={10} fill="#8CCDEB" />
    <Circle cx={64} cy={22} r={14} fill="#1687B8" />
    <Path d="M49 37a8 8 0 0 1 0-16h30a8 8 0 0 1 0 16Z" fill="#1687B8" />
    <Word outline={words.nimbrel} color="#0C4F6E" />
  </Logo>
);

/**
 * Both bars lean by 4 units over a height of 9, which keeps them parallel; the lower one is 4
 * shorter.
 */
const Fostrin = (room: LogoProps) => (
  <Logo {...room}>
    <Path d="M12 27h24l-4 9H8Z" fill="#C2255C" />
    <Path d="M6 40h20l-4 9H2Z" fill="#EE9ABA" />
    <Word outline={words.fostrin} color="#7A1339" />
  </Logo>
);

/**
 * Angles in degrees, a sixth of a turn apart; they also serve as keys and so must differ.
 */
const petals = [0, 60, 120, 180, 240, 300];

/**
 * The group puts its origin at the flower's centre. Each petal lies 10 above that origin and is
 * turned about it, so 180 gives the lowest one. The disc comes last and hides the petals' inner
 * ends.
 */
const Jandori = (room: LogoProps) => (
  <Logo {...room}>
    <G transform="translate(65 21)">
      {petals.map((angle) => (
        <Ellipse key={angle} cy={-10} rx={5.5} ry={8} fill="#E08A12" transform={`rotate(${angle})`} />
      ))}
      <Circle r={5} fill="#8A3B12" />
    </G>
    <Word outline={words.jandori} color="#8A3B12" />
  </Logo>
);

/**
 * The white cap must follow both peaks. Its sides fall 9.5 over 7 units, close to the main peak's
 * 32 over 24, so they run along its slopes.
 */
const Lorvesk = (room: LogoProps) => (
  <Logo {...room}>
    <Path d="M36 44 60 12l24 32Z" fill="#26364D" />
    <Path d="m66 44 17-22 17 22Z" fill="#4FB0C6" />
    <Path d="m53 21.5 7-9.5 7 9.5-4 3-3-3-3 3Z" fill="#fff" />
    <Word outline={words.lorvesk} color="#26364D" />
  </Logo>
);

/**
 * Four triangles meet at 22, 36 and form the kite; the tail starts at its lowest tip, 22, 54.
 */
const Kelvaro = (room: LogoProps) => (
  <Logo {...room}>
    <Path d="M22 18v18H8Z" fill="#12A37B" />
    <Path d="M22 18v18h12Z" fill="#087F5B" />
    <Path d="M8 36h14v18Z" fill="#087F5B" />
    <Path d="M34 36H22v18Z" fill="#8BD8BE" />
    <Path d="M22 54c-4 4 4 5 0 10" stroke="#087F5B" strokeWidth={2.5} strokeLinecap="round" fill="none" />
    <Word outline={words.kelvaro} color="#07452F" />
  </Logo>
);

const Zastrel = (room: LogoProps) => (
  <Logo {...room}>
    <G stroke="#F5B83D" strokeWidth={4} strokeLinecap="round">
      <Path d="M58 25h30M70 17h18M74 33h12" />
    </G>
    <Path
      d="m104 12 4 8.5 9.5 1.2-7 6.5 1.8 9.3-8.3-4.6-8.3 4.6 1.8-9.3-7-6.5L100 20.5Z"
      fill="#F5B83D"
      stroke="#F5B83D"
      strokeWidth={2.5}
      strokeLinejoin="round"
    />
    <Word outline={words.zastrel} color="#2B2D8C" y={4} />
  </Logo>
);

/**
 * The dot overlaps the ring, and its white stroke cuts a gap between the two; it has to come
 * second.
 */
const Orvanto = (room: LogoProps) => (
  <Logo {...room}>
    <Circle cx={20} cy={39.5} r={11.5} stroke="#D6336C" strokeWidth={7} fill="none" />
    <Circle cx={31} cy={27} r={5.5} fill="#FF9F1C" stroke="#fff" strokeWidth={2} />
    <Word outline={words.orvanto} color="#43213A" />
  </Logo>
);

/**
 * The squares are 8 wide on a grid of 9, which leaves a gap of one unit between rows and columns.
 */
const PyxlorMobile = (room: LogoProps) => (
  <Logo {...room}>
    <Rect x={108} y={24} width={8} height={8} fill="#00A8A8" />
    <Rect x={117} y={15} width={8} height={8} fill="#FF5D5D" />
    <Rect x={117} y={33} width={8} height={8} fill="#FFC145" />
    <Word outline={words.pyxlor} color="#22223B" />
    <Word outline={words.pyxlorMobile} color="#00807F" />
  </Logo>
);

/**
 * The three bars are 4 units apart and run from 11 to 119, centred in the box of 130.
 */
const Quarn = (room: LogoProps) => (
  <Logo {...room}>
    <Word outline={words.quarn} color="#0015EA" y={-3} />
    <Rect x={11} y={57} width={60} height={5} rx={2.5} fill="#0015EA" />
    <Rect x={75} y={57} width={28} height={5} rx={2.5} fill="#6E7BFF" />
    <Rect x={107} y={57} width={12} height={5} rx={2.5} fill="#BDC4FF" />
  </Logo>
);

const Korvel = (room: LogoProps) => (
  <Logo {...room}>
    <Path d="M8 30c8-8 20-8 25 2l5 3-6 2c-1 9-8 15-17 15l-9 5 4-10c-5-5-6-12-2-17Z" fill="#2F2A3D" />
    <Path d="M12 34c2 8 8 11 16 9-2 5-7 7-12 5s-7-8-4-14Z" fill="#A05A2C" />
    <Circle cx={28} cy={32} r={1.8} fill="#fff" />
    <Word outline={words.korvel} color="#2F2A3D" />
    <Word outline={words.employees} color="#A05A2C" />
  </Logo>
);

/**
 * The rays start 7 units off the half disc: its top is at y 26, the upper ray begins at 19.
 */
const Sundrel = (room: LogoProps) => (
  <Logo {...room}>
    <Path d="M51 40a14 14 0 0 1 28 0Z" fill="#F08C00" />
    <Path
      d="M65 19v-7M50 25l-5-5M80 25l5-5M44 39h-7M86 39h7"
      stroke="#F5B83D"
      strokeWidth={4}
      strokeLinecap="round"
    />
    <Word outline={words.sundrel} color="#B85C00" />
  </Logo>
);

/**
 * The type demands an entry for each name in `mobileLogos` of `drawings.ts`. Keys follow those
 * names, not the components: `logoArvolt` shows `Nimbrel`.
 */
export const mobileLogos: Record<MobileLogo, Drawing> = {
  logoUlmoraMobile: UlmoraMobile,
  logoArvolt: Nimbrel,
  logoFostrin: Fostrin,
  logoJandori: Jandori,
  logoLorvesk: Lorvesk,
  logoKelvaro: Kelvaro,
  logoZastrel: Zastrel,
  logoOrvanto: Orvanto,
  logoPyxlorMobile: PyxlorMobile,
  logoQuarn: Quarn,
  logoKorvelMobile: Korvel,
  logoSundrel: Sundrel,
};
