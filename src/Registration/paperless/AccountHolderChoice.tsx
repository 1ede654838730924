/*
 * Offers two radio buttons, holder or not, and leaves the state to the parent: a tap reports a
 * level through onChange, and the level prop decides which button is filled.
 */
import { View } from 'react-native';
import { localize } from '@/localization/localize';
import type { PaperlessLevel } from '../miskelEconsentPersistance';
import { RadioButtonContainer } from './RadioButtonContainer';

interface AccountHolderChoiceProps {
  /**
   * Undefined until the first tap, and then neither button is selected.
   */
  level?: PaperlessLevel;
  onChange: (level: PaperlessLevel) => void;
  /**
   * Comes from the parent because the opt-in and opt-out screens word it slightly differently.
   */
  notHolderText: string;
}

/** Once made, the choice can be changed but not taken back. */
export const AccountHolderChoice = ({ level, onChange, notHolderText }: AccountHolderChoiceProps) => (
  <View>
    <RadioButtonContainer
      title={localize('BUTTON')("Yes, I'm the Authorized Account Holder")}
      selected={level === 'Account'}
      onCheckChange={() => onChange('Account')}
    />
    <RadioButtonContainer
      title={notHolderText}
      selected={level === 'MobileNumber'}
      onCheckChange={() => onChange('MobileNumber')}
    />
  </View>
);
