/*
 * Draws the two lists on the deletion screen: what deleting the account will do, and what it
 * won't. Both share the same heading and list styles. The second list ends in an instruction about
 * canceling the coverage, which is tappable or plain depending on what
 * `getCancelCoverageInstructions` returns for the given action.
 */
import { View } from 'react-native';
import { localize } from '@/localization/localize';
import { getCancelCoverageInstructions } from '@/protection/getCancelCoverageInstructions';
import { TouchableSubstring } from '@/ui/text/TouchableSubstring';
import { Body, Title3 } from '@/ui/text/typography';
import { UnorderedListItem } from '@/ui/text/UnorderedListItem';
import { styled } from '@/ui/theme/styled';

const label = localize('LABEL');
const substring = label('review your protection documents');
/**
 * The phrase is translated on its own and then inserted, so it can be found unchanged within the
 * translated sentence and made tappable there.
 */
const text = label(
  'This will not cancel your plan. For details on canceling your coverage please {{underlinedCancelSubstring}}.',
  { underlinedCancelSubstring: substring },
);

export const DeletionWillSection = ({
  hasCloudBackup,
  whitelabelAppName,
}: {
  /**
   * Decides whether the line about deleted data and the retained cloud data is shown; without a
   * backup only the sign-out line remains.
   */
  hasCloudBackup: boolean;
  whitelabelAppName: string;
}) => (
  <SectionContainer>
    <SectionHeader accessibilityRole="header">{label('Deleting your app account will:')}</SectionHeader>
    <UnorderedListItem>
      <ListItemText>
        {label(
          'Sign you out of the {{whitelabelAppName}} app and you will no longer be able to sign into the app.',
          { whitelabelAppName },
        )}
      </ListItemText>
    </UnorderedListItem>
    {hasCloudBackup && (
      <UnorderedListItem>
        <ListItemText>
          {label(
            'Delete all app specific data. Quenby Cloud data will be retained for 90 days, and then deleted.',
          )}
        </ListItemText>
      </UnorderedListItem>
    )}
  </SectionContainer>
);

interface DeletionWillNotSectionProps {
  appBrandingName: string;
  /**
   * May be undefined when there are no documents to open; it is passed on as it is, and the choice
   * of text follows from it.
   */
  onReviewCancelDocuments?: () => void;
}

export function DeletionWillNotSection({
  appBrandingName,
  onReviewCancelDocuments,
}: DeletionWillNotSectionProps) {
  const { staticInstructionText, touchableProps } = getCancelCoverageInstructions({
    actionableProps: { maybeAction: onReviewCancelDocuments, actionableBody: { text, substring } },
  });
  // The carrier's display name may contain line breaks. They become spaces here so that the
  // sentence isn't broken in the middle: "Acme\nMobile" reads "Acme Mobile".
  return (
    <SectionContainer>
      <SectionHeader accessibilityRole="header">{label('Deleting your account will not:')}</SectionHeader>
      <UnorderedListItem>
        <ListItemText>
          {label('Prevent you from managing your coverage plan via the {{appBrandingName}} website.', {
            appBrandingName: appBrandingName.replaceAll('\n', ' '),
          })}
        </ListItemText>
      </UnorderedListItem>
      <UnorderedListItem>
        {touchableProps ? (
          <ListItemContainer>
            <TouchableSubstring {...touchableProps} />
          </ListItemContainer>
        ) : (
          <ListItemText>{staticInstructionText}</ListItemText>
        )}
      </UnorderedListItem>
    </SectionContainer>
  );
}

const SectionContainer = styled(View, { marginTop: 24, marginBottom: 8 });
const SectionHeader = styled(Title3, { marginBottom: 8 });
/**
 * Takes the width left beside the bullet, so that long text wraps within the row instead of
 * running past its edge.
 */
const ListItemText = styled(Body, { flex: 1 });
/**
 * Gives the tappable sentence the same width as `ListItemText`, by wrapping it in a view that can
 * stretch.
 */
const ListItemContainer = styled(View, { flex: 1 });
