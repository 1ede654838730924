/*
 * Draws a bordered card with a store icon beside the given title. Frame may be declared below the
 * component because it is first read at render time, after the module has loaded.
 */
import Store from 'lucide-react-native/icons/store';
import { View } from 'react-native';
import { lineIcon } from '@/ui/icons/icon';
import { styled, theme } from '@/ui/theme/styled';
import { IconRow } from '../../parts/IconRow';

const StoreIcon = lineIcon(Store);

export const GroupTestFileClaim = ({ title }: { title: string }) => (
  <Frame>
    <IconRow Icon={StoreIcon}>{title}</IconRow>
  </Frame>
);

const Frame = styled(View, {
  padding: 16,
  borderWidth: 1,
  borderRadius: 12,
  borderColor: theme.colors.groupTestFileClaimCardBorder,
  backgroundColor: theme.colors.white,
});
