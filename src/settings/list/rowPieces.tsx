/*
 * Holds the pieces from which the settings rows are built, so that titles, descriptions and
 * separators share one indent. RowContent lays the text at the left and its children at the right,
 * then draws the line below. It returns a fragment, so a caller has to wrap it in a view of full
 * width such as Container.
 */
import type { PropsWithChildren, ReactNode } from 'react';
import { View } from 'react-native';
import { Body1, Headline } from '@/ui/text/typography';
import { styled, theme } from '@/ui/theme/styled';

const indent = 20;

export const Container = styled(View, { width: '100%' });
const InnerContainer = styled(View, { flexGrow: 1, flexDirection: 'row', paddingVertical: 16 });
const TextContainer = styled(View, {
  flex: 1,
  alignItems: 'flex-start',
  justifyContent: 'space-between',
});
const DetailTitle = styled(Headline, { textAlign: 'left', marginLeft: indent });
export const DetailDescription = styled(Body1, {
  flexShrink: 1,
  marginTop: 4,
  marginLeft: indent,
  textAlign: 'left',
});
/**
 * Builds on the description and keeps its indent, but drops the gap of 4 above it.
 */
export const Caption = styled(DetailDescription, {
  marginTop: 0,
  fontSize: 12,
  fontWeight: '700',
  letterSpacing: -0.5,
  color: theme.colors.secondaryGrayText,
});
/**
 * Lies at the bottom edge of the view around it and takes no room in the layout, so it needs a
 * parent of its own for each row.
 */
export const DetailViewSeparator = styled(View, {
  position: 'absolute',
  bottom: 0,
  left: indent,
  right: 0,
  height: 1,
  backgroundColor: theme.colors.separatorColor,
});

/**
 * The text beside it has flex 1 and takes the free width, which pushes this part to the right
 * edge.
 */
const RightHand = styled(View, {
  flexShrink: 1,
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'flex-end',
  marginHorizontal: 16,
});

interface RowContentProps {
  title: string;
  /** A text, or a view that is drawn as it is. */
  description?: ReactNode;
}

/** What all rows have in common; the children stand at the right. */
export const RowContent = ({ title, description, children }: PropsWithChildren<RowContentProps>) => (
  <>
    <InnerContainer>
      <TextContainer>
        <DetailTitle>{title}</DetailTitle>
        {typeof description === 'string'
          ? description !== '' && <DetailDescription>{description}</DetailDescription>
          : description}
      </TextContainer>
      {children && <RightHand>{children}</RightHand>}
    </InnerContainer>
    <DetailViewSeparator />
  </>
);
