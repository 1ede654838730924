import Svg, { G, Path } from 'react-native-svg';

/** A filled circle with an "i" cut out. */
export const ClaimsInfoIcon = ({ fill }: { fill: string }) => (
  <Svg width={32} height={32} viewBox="0 0 32 32" aria-hidden>
    <G id="Icon-/-Base-/-Information" fill={fill} fillRule="evenodd">
      <Path d="M16 3a13 13 0 1 1 0 26 13 13 0 0 1 0-26Zm-1.400 11.300v8.400h2.800v-8.400Zm0-5v2.800h2.800V9.300Z" />
    </G>
  </Svg>
);
