import { TextInput, View } from 'react-native';
import { BackArrow } from '@/ui/buttons/BackArrow';
import { CloseButton } from '@/ui/buttons/CloseButton';
import { styled, theme } from '@/ui/theme/styled';
import { useTheme } from '@/ui/theme/ThemeProvider';

interface SearchBarProps {
  searchTerm: string;
  searchPrompt: string;
  onBackPress: () => void;
  onClearPress: () => void;
  onTextChange: (term: string) => void;
}

export function SearchBar({
  searchTerm,
  searchPrompt,
  onBackPress,
  onClearPress,
  onTextChange,
}: SearchBarProps) {
  const { colors } = useTheme();
  return (
    <Bar>
      <BackArrow fill={colors.searchIcon} onPress={onBackPress} />
      <Field
        accessibilityLabel={searchPrompt}
        value={searchTerm}
        placeholder={searchPrompt}
        placeholderTextColor={colors.textSecondary}
        returnKeyType="search"
        autoComplete="off"
        autoCorrect={false}
        onChangeText={onTextChange}
      />
      {searchTerm !== '' && <CloseButton fill={colors.searchIcon} onPress={onClearPress} />}
    </Bar>
  );
}

const Bar = styled(View, {
  flexDirection: 'row',
  alignItems: 'center',
  gap: 8,
  paddingHorizontal: 8,
  marginBottom: 8,
  borderWidth: 1,
  borderRadius: 13,
  borderColor: theme.colors.lightOutline,
  backgroundColor: theme.colors.backgroundNeutral,
});
const Field = styled(TextInput, {
  flex: 1,
  minWidth: 0,
  outlineStyle: 'solid',
  outlineWidth: 0,
  paddingHorizontal: 6,
  minHeight: 48,
  fontSize: 16,
  color: theme.colors.textNeutral,
});
