import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Container } from '@/ui/screen/Container';
import { DescriptionItem } from '@/ui/text/DescriptionItem';
import { Subhead, Title2 } from '@/ui/text/typography';

interface IntroductionProps {
  picture?: ReactNode;
  heading: string;
  subheading?: string;
  /** What is false is left out. */
  points: (string | false)[];
}

/** The look of the onboarding's pages that only tell; its children are the buttons. */
export const Introduction = ({
  picture,
  heading,
  subheading,
  points,
  children,
}: PropsWithChildren<IntroductionProps>) => (
  <Container contentContainerStyle={styles.body}>
    {picture && (
      <View aria-hidden style={styles.picture}>
        {picture}
      </View>
    )}
    <Title2 accessibilityRole="header" style={styles.text}>
      {heading}
    </Title2>
    {!!subheading && <Subhead style={styles.text}>{subheading}</Subhead>}
    <View style={[styles.column, styles.points]}>
      {points.map((point) => point && <DescriptionItem key={point} title={point} />)}
    </View>
    <View style={styles.column}>{children}</View>
  </Container>
);

const styles = StyleSheet.create({
  body: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingTop: 16 },
  // As high as texts and buttons let it be, so that the last button stays clear of the support button.
  picture: { width: 204, flexBasis: 60, flexGrow: 1, maxHeight: 160 },
  text: { textAlign: 'center', marginHorizontal: 24, marginTop: 12 },
  column: { width: '80%' },
  points: { marginVertical: 12 },
});
