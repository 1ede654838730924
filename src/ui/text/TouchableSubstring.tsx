/*
 * Cuts a text around a phrase with `splitOnSubstring` and draws the middle piece as an
 * `InlineLink`. Without a cut, the whole text appears and there is nothing to press. The pieces
 * share one outer `Text`, so they wrap as a single paragraph.
 */
import type { ComponentType } from 'react';
import { StyleSheet, Text, type TextProps, View } from 'react-native';
import { isDarkThemeEnable } from '../theme/isDarkThemeEnable';
import { useTheme } from '../theme/ThemeProvider';
import { InlineLink } from './InlineLink';
import { splitOnSubstring } from './splitOnSubstring';

interface TouchableSubstringProps {
  text: string;
  /**
   * Must occur exactly once in `text`, in the same case, or no link is drawn.
   */
  substring: string;
  baseTextStyle: ComponentType<TextProps>;
  onPress?: () => void;
}

/** A text in which one phrase is a link. */
export function TouchableSubstring({
  text,
  substring,
  baseTextStyle: BaseText,
  onPress,
}: TouchableSubstringProps) {
  const { colors } = useTheme();
  const linkColor = isDarkThemeEnable() ? colors.linkTextColor : colors.primaryDark;
  const parts = splitOnSubstring({ text, substring });
  return (
    <View style={styles.row}>
      <Text>
        <BaseText>{parts ? parts.prefix : text}</BaseText>
        {parts && (
          <>
            <InlineLink onPress={onPress}>
              <BaseText style={[styles.phrase, { color: linkColor }]}>{parts.substring}</BaseText>
            </InlineLink>
            <BaseText>{parts.suffix}</BaseText>
          </>
        )}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  phrase: { textDecorationLine: 'underline' },
});
