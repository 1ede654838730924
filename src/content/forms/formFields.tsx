import type { ReactNode } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { cursorColors } from '@/ui/inputs/field/cursorColors';
import { styled, theme } from '@/ui/theme/styled';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { CheckboxRow } from '../CheckboxRow';
import type { ContentForm } from './useContentForm';

export interface CategoryRow<Key> {
  category: Key;
  text: string;
  /** Stands after the text. */
  infoButton?: ReactNode;
}

interface CategoryRowsProps<Key extends string> {
  rows: readonly CategoryRow<Key>[];
  form: ContentForm<Key>;
}

export const CategoryRows = <Key extends string>({ rows, form }: CategoryRowsProps<Key>) => (
  <View style={styles.rows}>
    {rows.map(({ category, text, infoButton }) => {
      const isSelected = form.isCategorySelected(category);
      const toggle = () => form.toggleCategory({ category, isSelected: !isSelected });
      return (
        <CheckboxRow key={category} text={text} isSelected={isSelected} onToggle={toggle}>
          {infoButton}
        </CheckboxRow>
      );
    })}
  </View>
);

interface CommentFieldProps {
  label: string;
  placeholder: string;
  form: { comments: string; setComments: (text: string) => void };
}

export function CommentField({ label, placeholder, form }: CommentFieldProps) {
  const { colors } = useTheme();
  return (
    <Field
      multiline
      numberOfLines={5}
      accessibilityLabel={label}
      placeholder={placeholder}
      placeholderTextColor={colors.placeholderTextColor}
      {...cursorColors(colors.textInputCursorColor)}
      value={form.comments}
      onChangeText={form.setComments}
    />
  );
}

const Field = styled(TextInput, [
  theme.textStyles.body,
  {
    height: 160,
    padding: 12,
    textAlignVertical: 'top',
    borderWidth: 1,
    borderColor: theme.colors.grayAccent,
    borderRadius: 8,
    color: theme.colors.defaultTextColor,
    backgroundColor: theme.colors.registrationInputFieldColor,
  },
]);

const styles = StyleSheet.create({
  rows: { marginBottom: 8 },
});
