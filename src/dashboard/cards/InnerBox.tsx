import type { PropsWithChildren, ReactNode } from 'react';
import { View } from 'react-native';
import { styled, theme } from '@/ui/theme/styled';

interface InnerBoxProps {
  icon: ReactNode;
}

/** Sets off what the card knows of this phone or its plan. */
export const InnerBox = ({ icon, children }: PropsWithChildren<InnerBoxProps>) => (
  <Box>
    {icon}
    <Texts>{children}</Texts>
  </Box>
);

const Box = styled(View, {
  flexDirection: 'row',
  alignItems: 'center',
  gap: 10,
  marginTop: 12,
  padding: 10,
  borderRadius: 8,
  backgroundColor: theme.colors.backgroundColor,
});
const Texts = styled(View, { flex: 1 });
