/*
 * Two support icons: a line-art headset fixed at 32 by 32 points, and a pair of speech bubbles
 * drawn as vector paths in a 24 by 24 box; callers choose only the colour.
 */
import Headset from 'lucide-react-native/icons/headset';
import Svg, { Circle, Path } from 'react-native-svg';
import { lineIcon } from '../icons/icon';

/**
 * Made once at module level, so that renders of the icon below share one component type.
 */
const HeadsetIcon = lineIcon(Headset);

export const LiveAgentIcon = ({ fill }: { fill: string }) => (
  <HeadsetIcon width={32} height={32} fill={fill} />
);

/** Two speech bubbles; the front one has the accent colour. */
export const LiveSupportIcon = ({ accentColor }: { accentColor: string }) => (
  <Svg width={24} height={24} viewBox="0 0 24 24">
    <Path
      d="M3 2h11a2 2 0 0 1 2 2v7a2 2 0 0 1-2 2H7l-4 3.5V13a2 2 0 0 1-2-2V4a2 2 0 0 1 2-2Z"
      fill={accentColor}
      opacity={0.3}
    />
    <Path
      d="M10 8h11a2 2 0 0 1 2 2v7a2 2 0 0 1-2 2v3.5L17 19h-7a2 2 0 0 1-2-2v-7a2 2 0 0 1 2-2Z"
      fill={accentColor}
    />
    <Circle cx={12} cy={13.5} r={1.2} fill="white" />
    <Circle cx={15.5} cy={13.5} r={1.2} fill="white" />
    <Circle cx={19} cy={13.5} r={1.2} fill="white" />
  </Svg>
);
