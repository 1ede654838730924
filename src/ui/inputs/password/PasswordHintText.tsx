import { StyleSheet, View } from 'react-native';
import { localize } from '@/localization/localize';
import { BottomText } from '../field/BottomText';
import { HelpLine } from '../field/HelpLine';
import type { HintProps } from '../genericInput';
import { PasswordRuleRow } from './PasswordRuleRow';
import { holdsEmailPart, judgePassword, type PasswordRule } from './passwordRules';

interface PasswordHintTextProps extends HintProps {
  /** Leaves out the rule on parts of the e-mail address. */
  excludeEmailCheck?: boolean;
}

const label = localize('LABEL');
const title = localize('TITLE')('Password must include the following:');

const rules: [PasswordRule, string][] = [
  ['length', label('At least 8 characters')],
  ['upper', label('At least 1 uppercase letter')],
  ['lower', label('At least 1 lowercase letter')],
  ['num', label('At least 1 numeric character')],
  ['special', label('At least 1 special character (!@#$%^&*)')],
  ['username', label('No parts of your username')],
];

/** The rule that a glance at the password doesn't explain. */
export const passwordHoldsEmail = label('The password must not contain parts of your email.');

/** The rules of a password, judged while it is typed; the usual line of help or error text otherwise. */
export function PasswordHintText({
  focused,
  value = '',
  fields,
  excludeEmailCheck = false,
  errorMessage,
  hintMessage,
}: PasswordHintTextProps) {
  if (!focused) {
    const error = errorMessage && holdsEmailPart(value, fields) ? passwordHoldsEmail : errorMessage;
    return <BottomText errorMessage={error} hintMessage={hintMessage} />;
  }

  const verdicts = judgePassword(value, fields);
  return (
    <View style={styles.rules}>
      <HelpLine>{title}</HelpLine>
      {rules
        .filter(([rule]) => rule !== 'username' || !excludeEmailCheck)
        .map(([rule, text]) => (
          <PasswordRuleRow key={rule} text={text} isMet={verdicts[rule]} />
        ))}
    </View>
  );
}

const styles = StyleSheet.create({ rules: { rowGap: 8, marginBottom: 16 } });
