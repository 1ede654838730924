/*
 * Supplies the two inputs that the content forms share: a list of category checkboxes and a
 * comment box. Both are controlled, so they keep no state: values come in through FormFields, and
 * each change goes back out through its callbacks to the owner, which draws them again.
 */
import type { ReactNode } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { cursorColors } from '@/ui/inputs/field/cursorColors';
import { styled, theme } from '@/ui/theme/styled';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { CheckboxRow } from '../parts/CheckboxRow';

/** What both forms show and report. */
export interface FormFields<Key> {
  selectedCategories: readonly Key[];
  isCategorySelected: (category: Key) => boolean;
  /**
   * Carries the wanted state and not a request to flip, so the owner can store the value as it
   * comes.
   */
  onCategoryToggle: (change: { category: Key; isSelected: boolean }) => void;
  comments: string;
  onCommentsChange: (text: string) => void;
  commentsInputTestID?: string;
}

export interface CategoryRow<Key> {
  category: Key;
  text: string;
  /**
   * Marks a row that shows the list's shared infoButton; without that button the flag has no
   * effect.
   */
  infoButtonNeeded?: boolean;
}

interface CategoryRowsProps<Key> extends Pick<FormFields<Key>, 'isCategorySelected' | 'onCategoryToggle'> {
  rows: readonly CategoryRow<Key>[];
  /** Stands after the text of a row that needs it. */
  infoButton?: ReactNode;
}

/**
 * The extends clause also lets a .tsx file read this as a generic arrow function and not as a JSX
 * tag. Categories serve as React keys, so they must be unique within rows.
 */
export const CategoryRows = <Key extends string>({
  rows,
  infoButton,
  isCategorySelected,
  onCategoryToggle,
}: CategoryRowsProps<Key>) => (
  <View style={styles.rows}>
    {rows.map(({ category, text, infoButtonNeeded }) => {
      const isSelected = isCategorySelected(category);
      // Negates the state of this render: a ticked row reports isSelected false.
      const toggle = () => onCategoryToggle({ category, isSelected: !isSelected });
      return (
        <CheckboxRow key={category} text={text} isSelected={isSelected} onToggle={toggle}>
          {infoButtonNeeded && infoButton}
        </CheckboxRow>
      );
    })}
  </View>
);

interface CommentFieldProps
  extends Pick<FormFields<string>, 'comments' | 'onCommentsChange' | 'commentsInputTestID'> {
  /**
   * Read out by screen readers, independently of the placeholder, which is no longer seen once
   * text is typed.
   */
  label: string;
  placeholder: string;
}

export function CommentField({
  label,
  placeholder,
  comments,
  onCommentsChange,
  commentsInputTestID,
}: CommentFieldProps) {
  const { colors } = useTheme();
  return (
    <Field
      multiline
      numberOfLines={5}
      accessibilityLabel={label}
      placeholder={placeholder}
      placeholderTextColor={colors.placeholderTextColor}
      {...cursorColors(colors.textInputCursorColor)}
      testID={commentsInputTestID}
      value={comments}
      onChangeText={onCommentsChange}
    />
  );
}

/**
 * The height is fixed, so longer comments scroll inside the box. Android would centre the text
 * vertically without the top alignment.
 */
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
