/*
 * Collects an address and sends it once no part is missing. `typed` holds the text and `flagged`
 * the parts to mark as wrong; both go down to `AddressFields` and change together through `edit`
 * and `onFind`. Continue checks the whole address again, whatever was flagged before.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { localize } from '@/localization/localize';
import { isAndroid } from '@/platform/operatingSystem';
import { ignore } from '@/services/helpers/ignore';
import { useBusyAction } from '@/services/helpers/useBusyAction';
import { DarkButton } from '@/ui/buttons/PillButtons';
import {
  BottomView,
  Container,
  ErrorText,
  FlexContainer,
  Prompt,
  Title,
} from '@/ui/forms/RegistrationFormStyles';
import { LoadingOverlay } from '@/ui/modal/LoadingOverlay';
import { AddressFields } from './AddressFields';
import {
  type AddressPart,
  type AddressViewProps,
  isBlank,
  isRequired,
  isZipCode,
  missingParts,
  trimmedAddress,
} from './typedAddress';

/** Takes the address of a customer who has none on file. */
export function InputOnboardingAddress({ address, error, customerToken, onSaveAddress }: AddressViewProps) {
  const [typed, setTyped] = useState(address);
  // Starts empty, so a fresh form shows no errors until a field is edited or Continue is pressed.
  const [flagged, setFlagged] = useState<readonly AddressPart[]>([]);
  // Trimming waits until the address is sent, so spaces between words aren't lost while someone
  // types.
  const [send, isSaving] = useBusyAction(() => onSaveAddress(trimmedAddress(typed)), ignore);

  const edit = (part: AddressPart, text: string) => {
    setTyped((before) => ({ ...before, [part]: text }));
    // The zip is judged by its format and the other parts by being blank, except `address2`, which
    // is optional. A city of one space is flagged; an emptied `address2` isn't.
    const isWrong = part === 'zip' ? !isZipCode(text) : part !== 'address2' && isBlank(text);
    // The part is taken out before it may be put back, so it is never listed twice and loses its
    // mark as soon as it is right.
    setFlagged((before) => [...before.filter((other) => other !== part), ...(isWrong ? [part] : [])]);
  };

  const save = () => {
    const missing = missingParts(typed);
    // Replaces the flags instead of adding to them, so that they match what is missing at this
    // press.
    setFlagged(missing);
    if (missing.length === 0) send();
  };

  return (
    <Container testID="InputOnboardingAddress" keyboardVerticalOffset={isAndroid ? 150 : 20}>
      <FlexContainer>
        <Title>{localize('TITLE')("What's your physical address?")}</Title>
        <Prompt>
          {localize('LABEL')(
            "We'll use this information to offer repair and servicing options during the claims process.",
          )}
        </Prompt>
        <AddressFields
          address={typed}
          errors={Object.fromEntries(flagged.map((part) => [part, isRequired(part)]))}
          onEdit={edit}
          onFind={(found) => {
            setTyped(found);
            // The old flags belong to the text just replaced. If the found address still has gaps,
            // Continue flags them.
            setFlagged([]);
          }}
          customerToken={customerToken}
        />
        <ErrorText>{error}</ErrorText>
        <BottomView>
          <DarkButton
            title={localize('BUTTON')('Continue')}
            onPress={save}
            isLoading={isSaving}
            style={styles.button}
          />
        </BottomView>
      </FlexContainer>
      <LoadingOverlay visible={isSaving} />
    </Container>
  );
}

const styles = StyleSheet.create({ button: { width: '75%', alignSelf: 'center' } });
