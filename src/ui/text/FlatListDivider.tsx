import { View } from 'react-native';
import { styled, theme } from '../theme/styled';

interface FlatListDividerProps {
  /** Left free at the start, and at the end too when centred. */
  margin?: number;
  isCentered?: boolean;
}

export const FlatListDivider = ({ margin = 16, isCentered = false }: FlatListDividerProps) => (
  <Line style={{ marginStart: margin, marginEnd: isCentered ? margin : 0 }} />
);

const Line = styled(View, { height: 1, backgroundColor: theme.colors.flatListDivider });
