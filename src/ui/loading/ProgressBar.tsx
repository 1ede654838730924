import { type StyleProp, View, type ViewStyle } from 'react-native';
import { styled, theme } from '../theme/styled';

interface ProgressBarProps {
  /** From 0 to 100. */
  percent?: number;
  borderRadius?: number;
  /** Of the track, which is as high as its container unless this says otherwise. */
  style?: StyleProp<ViewStyle>;
  progressStyle?: StyleProp<ViewStyle>;
}

export const ProgressBar = ({ percent = 0, borderRadius = 0, style, progressStyle }: ProgressBarProps) => (
  <Track style={[{ borderRadius }, style]}>
    <Fill style={[{ width: `${percent}%` }, progressStyle]} />
  </Track>
);

const Track = styled(View, {
  height: '100%',
  overflow: 'hidden',
  backgroundColor: theme.colors.progressBarBackgroundColor,
});
const Fill = styled(View, { height: '100%', backgroundColor: theme.colors.progressViewColor });
