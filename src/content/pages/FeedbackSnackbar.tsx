import { useWindowDimensions, View } from 'react-native';
import { useCoveredEdge } from '@/ui/screen/useCoveredEdge';
import { Body } from '@/ui/text/typography';
import { styled, theme } from '@/ui/theme/styled';
import { type QuestionProps, YesOrNo } from '../overlays/YesOrNo';

export function FeedbackSnackbar({ question, onPressSentiment }: QuestionProps) {
  const { fontScale } = useWindowDimensions();
  // Above the search no tab bar keeps the answers clear of the system's own bar. They take the room that the page leaves.
  const room = useCoveredEdge();
  return (
    <Bar
      style={{
        flexDirection: fontScale > 1.8 ? 'column' : 'row',
        marginTop: -room,
        paddingBottom: 8 + room,
      }}
    >
      <Body style={{ flexShrink: 1 }}>{question}</Body>
      <YesOrNo onPressSentiment={onPressSentiment} />
    </Bar>
  );
}

const Bar = styled(View, {
  alignItems: 'center',
  justifyContent: 'space-between',
  padding: 8,
  paddingStart: 16,
  backgroundColor: theme.colors.searchBarFooterBgColor,
  boxShadow: '0px -1px 6px rgba(0, 0, 0, 0.2)',
});
