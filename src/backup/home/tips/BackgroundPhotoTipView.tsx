/*
 * Lays out a title and a description beside a close button. It keeps no state, so the parent has
 * to remove it after `onCloseClick`.
 */
import { View } from 'react-native';
import { CloseButton } from '@/ui/buttons/CloseButton';
import { Body, Body1 } from '@/ui/text/typography';
import { styled, theme } from '@/ui/theme/styled';
import { StatusPanel } from '../../status/StatusPanel';

interface TipProps {
  title: string;
  description: string;
  onCloseClick: () => void;
}

export const BackgroundPhotoTipView = ({ title, description, onCloseClick }: TipProps) => (
  <Band>
    <View style={{ flex: 1, gap: 4 }}>
      <Body style={{ letterSpacing: 1.5 }}>{title}</Body>
      <Body1>{description}</Body1>
    </View>
    <CloseButton width={25} height={25} onPress={onCloseClick} />
  </Band>
);

/**
 * Aligning to the start keeps the close button at the top beside a long description.
 */
const Band = styled(StatusPanel, {
  flexDirection: 'row',
  alignItems: 'flex-start',
  backgroundColor: theme.colors.cardBackgroundColor,
});
