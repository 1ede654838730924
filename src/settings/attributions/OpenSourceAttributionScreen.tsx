/*
 * Lists the open source packages in the app with their versions and licenses. The generated
 * license lists are turned into rows once, when the module loads: one section for the platform the
 * app runs on and one for the script packages. Each row has two targets, the package and its
 * license, and both open through the same handler in the in-app web view.
 */
import { Fragment } from 'react';
import { View } from 'react-native';
import type { ScreenProps } from '@/config/routes';
import { isIOS } from '@/platform/operatingSystem';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { Touchable } from '@/ui/accessibility/Touchable';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { Container } from '@/ui/screen/Container';
import { Body1, Headline, LargeTitle } from '@/ui/text/typography';
import { VerticalSpace } from '@/ui/text/VerticalSpace';
import { styled, theme } from '@/ui/theme/styled';
import { type Attribution, addToSectionLicenseList } from './addToSectionLicenseList';
// Written by `npm run licenses`.
import lists from './licenses.json';

/**
 * Only the list of the running platform is converted. Sections without entries are dropped here,
 * so a heading never stands above nothing.
 */
const sections = [
  isIOS
    ? { title: 'Apple iOS', data: addToSectionLicenseList(lists.ios) }
    : { title: 'Google Android', data: addToSectionLicenseList(lists.android) },
  { title: 'React Native', data: addToSectionLicenseList(lists.script) },
].filter(({ data }) => data.length > 0);

export function OpenSourceAttributionScreen({
  route,
}: Pick<ScreenProps<'OpenSourceAttributionScreen'>, 'route'>) {
  const navigation = useAppNavigation();
  const open = (uri: string) => {
    // A record may lack a repository or a license address; a tap then does nothing instead of
    // opening a blank page.
    if (uri) navigation.navigate('WebViewScreen', { uri, hideLabel: true });
  };
  return (
    <Container route={route}>
      <VerticalSpace height={20} />
      {sections.map(({ title, data }) => (
        <Fragment key={title}>
          <SectionTitle accessibilityRole="header">{title}</SectionTitle>
          {data.map((row) => (
            <Row key={row.name} {...row} onOpen={open} />
          ))}
        </Fragment>
      ))}
    </Container>
  );
}

/**
 * Tapping the name or version opens the repository, while the button below opens the license text.
 * The row itself doesn't check the addresses but leaves that to `onOpen`.
 */
const Row = ({ name, version, licenseSpecs, onOpen }: Attribution & { onOpen: (uri: string) => void }) => (
  <View>
    <Package onPress={() => onOpen(licenseSpecs.repository)}>
      <AttributeItem title={name} description={`Version: ${version}`} />
    </Package>
    <LicenseButton
      title={`License: ${licenseSpecs.licenses}`}
      onPress={() => onOpen(licenseSpecs.licenseUrl)}
    />
    <Line />
  </View>
);

const AttributeItem = ({ title, description }: { title: string; description: string }) => (
  <>
    <Headline>{title}</Headline>
    <Body1>{description}</Body1>
  </>
);

const SectionTitle = styled(LargeTitle, { margin: 20, textAlign: 'left' });
const Package = styled(Touchable, { alignItems: 'stretch', marginHorizontal: 20, paddingTop: 12 });
const LicenseButton = styled(DarkButton, { width: '75%', alignSelf: 'center', marginVertical: 10 });
/**
 * The separator is indented by the same 20 as the package text, so both start at one edge.
 */
const Line = styled(View, { height: 1, marginLeft: 20, backgroundColor: theme.colors.separatorColor });
