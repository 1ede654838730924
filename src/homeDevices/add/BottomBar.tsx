/*
 * Draws a bar pinned to the bottom of its parent, with a button that shows the number of ticked
 * items and is disabled at zero. The bar takes no room in the layout, so content beneath it needs
 * `useRoomForBar`, whose 80 has to cover the bar's height.
 */
import { View } from 'react-native';
import { localize } from '@/localization/localize';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { useCoveredEdge } from '@/ui/screen/useCoveredEdge';
import { styled, theme } from '@/ui/theme/styled';

/** For the content of a list that the bar floats over. */
export const useRoomForBar = () => useCoveredEdge() + 80;

export const BottomBar = ({ numSelected, onPress }: { numSelected: number; onPress: () => void }) => (
  <Bar style={{ paddingBottom: useCoveredEdge() + 8 }}>
    <DarkButton
      title={`${localize('TITLE')('Add Selected')} (${numSelected})`}
      disabled={numSelected === 0}
      onPress={onPress}
    />
  </Bar>
);

const Bar = styled(View, {
  position: 'absolute',
  left: 0,
  right: 0,
  bottom: 0,
  paddingHorizontal: 16,
  backgroundColor: theme.colors.lightBackground,
});
