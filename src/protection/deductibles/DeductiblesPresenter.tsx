import { Fragment } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { Deductible } from '@/config/routes/plan';
import { Body1 } from '@/ui/text/typography';
import { styled, theme } from '@/ui/theme/styled';
import { DeductibleDetailsCard } from './DeductibleDetailsCard';

interface PresenterProps {
  deductibles: readonly Deductible[];
  style?: StyleProp<ViewStyle>;
}

/** Every fee in full, and the fine print below them all. The screen around it scrolls. */
export const Presenter = ({ deductibles, style }: PresenterProps) => (
  <List style={style}>
    {deductibles.map(({ friendlyName, subheader, description, type }, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a plan may have two fees of one kind
      <Fragment key={index}>
        {index > 0 && <Line />}
        <DeductibleDetailsCard
          title={friendlyName}
          subhead={subheader}
          body={description}
          deductibleType={type}
        />
      </Fragment>
    ))}
    <Line />
    {deductibles
      .flatMap(({ disclaimers }) => disclaimers ?? [])
      .map((text, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two fees may have the same fine print
        <FinePrint key={index}>{text}</FinePrint>
      ))}
  </List>
);

const List = styled(View, { flexGrow: 1, paddingBottom: 96, backgroundColor: theme.colors.lightBackground });
const Line = styled(View, {
  height: 0.5,
  marginVertical: 32,
  marginLeft: 64,
  backgroundColor: theme.colors.separatorColor,
});
const FinePrint = styled(Body1, {
  marginLeft: 64,
  marginRight: 16,
  marginBottom: 8,
  color: theme.colors.lightGray,
});
