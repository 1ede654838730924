/*
 * Draws one scrolling help page: an introduction, then a block for each section with its heading,
 * bullets and picture, and a thin line between neighbouring sections. The page keeps no state and
 * shows the texts and pictures just as its caller hands them in.
 */
import { Fragment, type ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Body } from '@/ui/text/typography';
import { styled, theme } from '@/ui/theme/styled';
import { Bullet } from '../parts/Bullet';

interface Section {
  /**
   * Doubles as the React key of its section, so the sections of one page need different headings.
   */
  heading: string;
  bullets: ReactNode[];
  picture: ReactNode;
}

/**
 * The bottom padding grows by the safe-area inset: an inset of 34 gives 24 + 34 = 58, which keeps
 * the last picture clear of the system's bar.
 */
export const InstructionsPage = ({
  introduction,
  sections,
}: {
  introduction: string;
  sections: Section[];
}) => (
  <Page
    tabIndex={0}
    showsVerticalScrollIndicator={false}
    contentContainerStyle={{ padding: 24, paddingBottom: 24 + useSafeAreaInsets().bottom }}
  >
    <Body style={{ marginBottom: 24 }}>{introduction}</Body>
    {sections.map(({ heading, bullets, picture }, place) => (
      <Fragment key={heading}>
        {place > 0 && <Divider />}
        <View style={{ gap: 12, marginBottom: 24 }}>
          <Heading accessibilityRole="header">{heading}</Heading>
          {bullets.map((bullet, line) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the lines never change
            <Bullet key={line}>{bullet}</Bullet>
          ))}
          {picture}
        </View>
      </Fragment>
    ))}
  </Page>
);

const Page = styled(ScrollView, { backgroundColor: theme.colors.backgroundColor });
const Heading = styled(Body, { fontWeight: '600' });
const Divider = styled(View, {
  height: 1,
  marginBottom: 24,
  backgroundColor: theme.colors.imeiInstructionsSectionDividerColor,
});
