import { Text } from 'react-native';
import { Touchable } from '@/ui/accessibility/Touchable';
import { styled, theme } from '@/ui/theme/styled';

export const OutlineButton = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Pill onPress={onPress}>
    <ButtonText>{title}</ButtonText>
  </Pill>
);

const Pill = styled(Touchable, {
  width: 300,
  minHeight: 46,
  marginVertical: 12,
  alignSelf: 'center',
  alignItems: 'center',
  justifyContent: 'center',
  borderWidth: 2,
  borderRadius: 23,
  borderColor: theme.colors.primary,
});

const ButtonText = styled(Text, {
  paddingHorizontal: 24,
  fontSize: 20,
  fontWeight: 'bold',
  textAlign: 'center',
  color: theme.colors.primary,
});
