/*
 * Draws a section's title above a separator. The header role lets screen readers announce it as a
 * heading.
 */
import { View } from 'react-native';
import { Separator } from '@/ui/text/Separator';
import { Title2 } from '@/ui/text/typography';

export const SectionHeader = ({
  title,
  intentSeparator = true,
}: {
  title: string;
  intentSeparator?: boolean;
}) => (
  <View>
    <Title2 accessibilityRole="header" style={{ margin: 16, marginTop: 24 }}>
      {title}
    </Title2>
    <Separator intentLeft={intentSeparator} />
  </View>
);
