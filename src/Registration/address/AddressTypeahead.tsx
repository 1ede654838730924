import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomText } from '@/ui/inputs/field/BottomText';
import { GenericInput } from '@/ui/inputs/plainInputs';
import type { AddressSuggestion } from './addressLookup';
import { SuggestionList } from './SuggestionList';
import { useSuggestions } from './useSuggestions';

interface AddressTypeaheadProps {
  customerToken: string;
  textInputValue?: string;
  onChangeTextInputValue: (text: string) => void;
  onPressDropdownItem: (suggestion: AddressSuggestion) => void;
  textInputLabel: string;
  showError: boolean;
  errorMessage?: string;
  hintMessage?: string;
}

/** The first line of an address. While it is typed, a list under it offers whole addresses. */
export function AddressTypeahead({
  customerToken,
  textInputValue,
  onChangeTextInputValue,
  onPressDropdownItem,
  textInputLabel,
  showError,
  errorMessage,
  hintMessage,
}: AddressTypeaheadProps) {
  const { suggestions, searchFor, clear } = useSuggestions(customerToken);
  const [isLeft, setLeft] = useState(false);
  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined);

  return (
    <View
      style={styles.aboveSiblings}
      onFocus={() => {
        clearTimeout(leaving.current);
        setLeft(false);
      }}
      // In a browser, a press on the list takes the focus from the field first.
      onBlur={() => {
        leaving.current = setTimeout(() => setLeft(true));
      }}
    >
      <GenericInput
        label={textInputLabel}
        value={textInputValue}
        onChangeValue={(text) => {
          onChangeTextInputValue(text);
          searchFor(text);
        }}
        showError={showError}
        errorMessage={errorMessage}
        hintComponent={NoHint}
      />
      <View>
        <BottomText errorMessage={showError ? errorMessage : undefined} hintMessage={hintMessage} />
        {!!textInputValue && !isLeft && suggestions.length > 0 && (
          <SuggestionList
            suggestions={suggestions}
            onPress={(suggestion) => {
              clear();
              onPressDropdownItem(suggestion);
            }}
          />
        )}
      </View>
    </View>
  );
}

/** The line under the field is drawn here, so that the list can lie over it. */
const NoHint = () => null;

const styles = StyleSheet.create({ aboveSiblings: { zIndex: 1 } });
