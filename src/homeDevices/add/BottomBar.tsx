import { View } from 'react-native';
import { localize } from '@/localization/localize';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { insets } from '@/ui/modal/insets';
import { styled, theme } from '@/ui/theme/styled';

/** For the content of a list that the bar floats over. */
export const aboveBottomBar = { paddingBottom: insets.bottom + 80 };

export const BottomBar = ({ numSelected, onPress }: { numSelected: number; onPress: () => void }) => (
  <Bar>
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
  paddingBottom: insets.bottom + 8,
  backgroundColor: theme.colors.lightBackground,
});
