/*
 * Supplies the building blocks of the coverage views: an icon beside a heading with content below
 * it, and the three covers made from that. The callers pass the sentences and perils that differ
 * between a category and a single device. The icons, row and header text are exported for reuse,
 * so a change to them shows outside these sections as well.
 */
import Check from 'lucide-react-native/icons/check';
import Droplets from 'lucide-react-native/icons/droplets';
import MapPinX from 'lucide-react-native/icons/map-pin-x';
import Wrench from 'lucide-react-native/icons/wrench';
import type { PropsWithChildren } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { IconComponent } from '@/ui/icons/icon';
import { styled } from '@/ui/theme/styled';
import { BodyText, Heading2Text } from '../ui/texts';
import { themedIcon } from '../ui/themedIcon';

const texts = {
  loss: 'No need to worry about your phone disappearing! Your device will be replaced if its lost or stolen.',
};

export const AccidentIcon = themedIcon(Droplets, 'iconPrimary');
export const BreakdownIcon = themedIcon(Wrench, 'iconPrimary');
const LossIcon = themedIcon(MapPinX, 'iconPrimary');
const Tick = themedIcon(Check, 'primary');

/**
 * The column takes the width that the icon leaves, which makes long content wrap instead of
 * running past the edge.
 */
const Section = ({
  Icon,
  heading,
  children,
}: PropsWithChildren<{ Icon: IconComponent; heading: string }>) => (
  <Row style={{ marginBottom: 20 }}>
    <Icon />
    <Column>
      <HeaderText>{heading}</HeaderText>
      {children}
    </Column>
  </Row>
);

export const LossAndTheft = () => (
  <Section Icon={LossIcon} heading="Loss and Theft">
    <SubHeaderText>{texts.loss}</SubHeaderText>
  </Section>
);

/**
 * Shared by the device's card and the category's header, which extends a copy.
 */
export const commonPerils = ['Cracked Screen', 'Liquid Spills', 'Physical Damage'];

export const AccidentalDamage = ({
  perils,
  perilStyle,
}: {
  /**
   * Each text is also its item's key, so the texts must differ from one another.
   */
  perils: readonly string[];
  /**
   * Lies on the item, not the text. Without it an item is as wide as its content, and the items
   * wrap as they fit.
   */
  perilStyle?: StyleProp<ViewStyle>;
}) => (
  <Section Icon={AccidentIcon} heading="Accidental Damage">
    <Perils>
      {perils.map((peril) => (
        <DamageTypeItem key={peril} style={perilStyle}>
          <Tick width={16} height={16} />
          <SubHeaderText>{peril}</SubHeaderText>
        </DamageTypeItem>
      ))}
    </Perils>
  </Section>
);

/**
 * The child is typed as a string because it goes straight into one text element.
 */
export const BreakdownCoverage = ({ children: sentence }: { children: string }) => (
  <Section Icon={BreakdownIcon} heading="Mechanical Breakdown Coverage">
    <SubHeaderText>{sentence}</SubHeaderText>
  </Section>
);

/**
 * Has to stay above DamageTypeItem, which is built from it as the module loads. Section can refer
 * to it from higher up because it runs later, at render.
 */
export const Row = styled(View, { flexDirection: 'row', gap: 10 });
export const HeaderText = styled(Heading2Text, { marginBottom: 8, fontWeight: '500', lineHeight: 24 });
const SubHeaderText = styled(BodyText, { flexShrink: 1, fontSize: 14, lineHeight: 24 });
const Column = styled(View, { flex: 1 });
const Perils = styled(View, { flexDirection: 'row', flexWrap: 'wrap' });
const DamageTypeItem = styled(Row, { alignItems: 'center', gap: 5, paddingRight: 10, paddingBottom: 5 });
