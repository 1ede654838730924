/*
 * Lists up to three links about the plan, and vanishes together with its title when none of them
 * leads anywhere. Each row is handed a function that opens its target, or `undefined`, and that
 * alone decides whether the row is drawn. The two web addresses come from the props, but the way
 * to the documents comes from a hook that reads the plan itself, so that row can appear later than
 * the others.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { localize } from '@/localization/localize';
import { useAnalytics } from '@/services/analytics/analytics';
import { ignore } from '@/services/helpers/ignore';
import type { AppNavigation } from '@/services/navigation/useAppNavigation';
import { Card } from '@/ui/cards/Card';
import { Chevron } from '@/ui/icons/Chevron';
import { Headline, Title2 } from '@/ui/text/typography';
import { styled, theme } from '@/ui/theme/styled';
import { openWebUrl } from '@/ui/web/openWebUrl';
import { useCoverageDocumentsAction } from '../useCoverageDocumentsAction';
import { MoreInformationItemTapped, type MoreInformationKey } from './planEvents';

const label = localize('LABEL');

interface MoreInformationProps {
  navigation: Pick<AppNavigation, 'navigate'>;
  coverageFAQsURL?: string | null;
  storeLocatorURL?: string;
  titleIsVisible?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * Gives no function at all for a null, missing or empty address, because a function that did
 * nothing would still draw a row. A page that fails to open is passed over without a message.
 */
const opening = (url?: string | null) => (url ? () => void openWebUrl(url).catch(ignore) : undefined);

export function MoreInformation({
  navigation,
  coverageFAQsURL,
  storeLocatorURL,
  titleIsVisible = true,
  style,
}: MoreInformationProps) {
  const openDocuments = useCoverageDocumentsAction({ navigation });
  // Tests the same three sources as the rows below, or a title could stand above nothing. The hook
  // has to stay above this return, since React needs the same hooks in each render.
  if (!openDocuments && !coverageFAQsURL && !storeLocatorURL) return null;
  return (
    <View style={style}>
      {titleIsVisible && (
        <Title2 accessibilityRole="header" style={styles.title}>
          {label('More Information')}
        </Title2>
      )}
      <MoreInformationItem
        text={label('Coverage Documents')}
        which="Coverage Doc"
        testID="coverage-doc-item"
        open={openDocuments}
      />
      <MoreInformationItem
        text={label('Coverage FAQs')}
        which="Coverage FAQ"
        testID="faq-item"
        open={opening(coverageFAQsURL)}
      />
      <MoreInformationItem
        text={label('Store Locator')}
        which="Store Locator"
        testID="store-locator-item"
        open={opening(storeLocatorURL)}
      />
    </View>
  );
}

interface MoreInformationItemProps {
  text: string;
  /**
   * Goes to the analytics as it is, while `text` is translated; the events thus read the same in
   * all languages.
   */
  which: MoreInformationKey;
  testID: string;
  /** Without it there is no row. */
  open?: () => void;
}

function MoreInformationItem({ text, which, testID, open }: MoreInformationItemProps) {
  // Called before the return for a missing `open`, which may arrive in a later render: the number
  // of hooks must not change then.
  const analytics = useAnalytics();
  if (!open) return null;
  const onPress = () => {
    analytics.trackEvent(MoreInformationItemTapped(which));
    open();
  };
  return (
    <Item testID={testID} onPress={onPress}>
      <View style={styles.row}>
        <Headline style={styles.text}>{text}</Headline>
        <Chevron />
      </View>
    </Item>
  );
}

const Item = styled(Card, { marginBottom: 8, backgroundColor: theme.colors.cardBackgroundColor });

const styles = StyleSheet.create({
  title: { marginBottom: 16 },
  row: { flexDirection: 'row', alignItems: 'center', padding: 16 },
  text: { flex: 1 },
});
