/*
 * Draws a controlled search field with an icon or back arrow before it and a clear button after
 * it. The bar stores no text: typing and clearing are only reported, and the display changes once
 * the caller passes a new `searchTerm`.
 */
import Search from 'lucide-react-native/icons/search';
import { TextInput, View } from 'react-native';
import { ignore } from '@/services/helpers/ignore';
import { BackArrow } from '@/ui/buttons/BackArrow';
import { CloseButton } from '@/ui/buttons/CloseButton';
import { styled, theme } from '@/ui/theme/styled';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { themedIcon } from '../ui/themedIcon';

export const MagnifyingGlass = themedIcon(Search, 'searchIcon');

/**
 * A component of its own so that the theme hook runs inside it, although the bar draws it only on
 * a condition.
 */
const RemoveButton = ({ onPress }: { onPress: () => void }) => (
  <CloseButton fill={useTheme().colors.searchIcon} onPress={onPress} />
);

interface SearchBarProps {
  searchTerm: string;
  searchPrompt: string;
  /** The back arrow stands in place of the magnifier. */
  showBack?: boolean;
  /** Only dims the arrow or the magnifier. */
  disabled?: boolean;
  /**
   * Matters only with `showBack`; an arrow without a handler is still drawn, and falls back to
   * `ignore`.
   */
  onBackPress?: () => void;
  /**
   * The caller has to empty the term itself, which also takes the button away.
   */
  onClearPress: () => void;
  onTextChange: (term: string) => void;
}

export function SearchBar({
  searchTerm,
  searchPrompt,
  showBack,
  disabled,
  onBackPress = ignore,
  onClearPress,
  onTextChange,
}: SearchBarProps) {
  const { colors } = useTheme();
  return (
    <Bar>
      <View style={disabled && { opacity: 0.48 }}>
        {showBack ? <BackArrow fill={colors.searchIcon} onPress={onBackPress} /> : <MagnifyingGlass />}
      </View>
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
      {searchTerm !== '' && <RemoveButton onPress={onClearPress} />}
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
/**
 * `minWidth: 0` lets the input shrink inside the row in a browser, where it would otherwise keep
 * its natural width and push the clear button out. The zero outline width removes the browser's
 * focus ring.
 */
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
