/*
 * Draws the row for inviting household members, with a status line under its title. The caller
 * decides whether the row can be pressed; the status is worked out here from the right to share
 * and the shares left.
 */
import { View } from 'react-native';
import { localize } from '@/localization/localize';
import { Touchable } from '@/ui/accessibility/Touchable';
import { Illustration } from '@/ui/illustrations/Illustration';
import { Body1, Subhead } from '@/ui/text/typography';
import { styled, theme } from '@/ui/theme/styled';
import { RowContent } from '../list/rowPieces';

const label = localize('LABEL');

interface Shares {
  sharingEnabled: boolean;
  remainingShares: number;
}

/**
 * Leaving out onPress is what disables the row; the status has no say in it.
 */
export const ShareListItem = ({ onPress, ...shares }: Shares & { onPress?: () => void }) => (
  <Touchable disabled={!onPress} onPress={onPress}>
    <RowContent
      title={label('Share Access to Quenby Home')}
      description={
        <ItemBodyContainer>
          <ShareStatus {...shares} />
          <ShareDescription>
            {label(
              'Share Quenby Home with members of your \nhousehold, including access to unlimited Live Support.',
            )}
          </ShareDescription>
        </ItemBodyContainer>
      }
    >
      <Illustration name="householdInvite" width={64} height={40} />
    </RowContent>
  </Touchable>
);

/**
 * A missing right wins over the count: with 3 shares left but sharingEnabled false, the line still
 * names the primary users. With the right, 3 gives the active colour and 0 the warning colour.
 */
function ShareStatus({ sharingEnabled, remainingShares: count }: Shares) {
  if (!sharingEnabled)
    return <DisabledStatus>{label('Only available to Primary Account Users')}</DisabledStatus>;
  const Status = count > 0 ? ActiveStatus : WarningStatus;
  return (
    <Status>
      {localize('LABEL')(
        {
          other: '{{count}} shares remaining',
          zero: '{{count}} shares remaining',
          one: '{{count}} shares remaining',
        },
        { count },
      )}
    </Status>
  );
}

/**
 * Made once for the module, so the component types stay the same between renders. Made inside the
 * row, they would be mounted anew each time.
 */
const ItemBodyContainer = styled(View, { marginTop: 4, marginLeft: 20, gap: 4 });
const ShareDescription = styled(Body1, { fontSize: 12, lineHeight: 16, fontWeight: '500' });
const ActiveStatus = styled(Subhead, { color: theme.colors.statusActive });
const WarningStatus = styled(Subhead, { color: theme.colors.statusWarning });
const DisabledStatus = styled(Subhead, { color: theme.colors.statusDisabled });
