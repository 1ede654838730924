import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { useContext } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { localize } from '@/localization/localize';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { styled, theme } from '@/ui/theme/styled';

/** Where there are tabs, the screen ends above the phone's edge. */
function useEdge(): number {
  const { bottom } = useSafeAreaInsets();
  return useContext(BottomTabBarHeightContext) ? 0 : bottom;
}

/** For the content of a list that the bar floats over. */
export const useRoomForBar = () => useEdge() + 80;

export const BottomBar = ({ numSelected, onPress }: { numSelected: number; onPress: () => void }) => (
  <Bar style={{ paddingBottom: useEdge() + 8 }}>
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
