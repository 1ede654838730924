/*
 * Builds the sentence that stands by a form's button, from the button's title, the kind of form
 * and the stored analytics consent, and shows it through ConsentField.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { localize } from '@/localization/localize';
import { getUserAnalyticsConsent } from '@/services/consent/consents';
import { useAnswer } from '@/services/helpers/useAnswer';
import { ConsentField } from './ConsentField';

interface InformationCollectionDisclosureProps {
  /** The title of the form's primary button. */
  buttonText: string;
  disclosureType: 'REGISTER' | 'SIGN_IN';
  style?: StyleProp<TextStyle>;
}

/**
 * Only an explicit isOn of false counts as declined: with no stored consent the comparison is
 * undefined !== false, which is true.
 */
const mayAnalyse = async () => (await getUserAnalyticsConsent())?.isOn !== false;

/** What the user agrees to with the form's button. Analytics are named unless the user has declined them. */
export function InformationCollectionDisclosure({
  buttonText,
  disclosureType,
  style,
}: InformationCollectionDisclosureProps) {
  const [namesAnalytics] = useAnswer(mayAnalyse, false);

  const label = localize('LABEL');
  // Translated on its own first, then put into the sentence in place of {{disclosure}}.
  const disclosure =
    disclosureType === 'REGISTER' ? label('account creation') : label('account verification');
  // Both variants are whole sentences, since each one is a translation key; changing a word here
  // also changes the key.
  const text = namesAnalytics
    ? 'By tapping {{buttonText}}, you agree to share the above information for {{disclosure}}, analytics, and diagnostic purposes.'
    : 'By tapping {{buttonText}}, you agree to share the above information for {{disclosure}} and diagnostic purposes.';
  return <ConsentField label={label(text, { buttonText, disclosure })} style={style} />;
}
