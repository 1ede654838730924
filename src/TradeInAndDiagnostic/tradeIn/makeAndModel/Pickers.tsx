/*
 * Draws one drop-down for each field the cascade allows to be shown, and reports a pick with its
 * field. It keeps no state, so which fields appear, which are locked and which are emptied all
 * follow from the cascade passed in.
 */
import { StyleSheet, View } from 'react-native';
import { localize } from '@/localization/localize';
import { DropDownField } from '@/ui/inputs/dropDown/DropDownField';
import type { Field } from '../catalogue/facets';
import { type Cascade, shownFields } from './cascade';

const title = localize('TITLE');
const label = localize('LABEL');

const texts: Record<Field, { title: string; hint: string }> = {
  brand: { title: title('Brand\u200b'), hint: label('Choose your brand') },
  model: { title: title('Model\u200b'), hint: label('Choose your model') },
  storageSize: { title: title('Storage capacity\u200b'), hint: label('Choose your storage capacity') },
  screenSize: { title: title('Size\u200b'), hint: label('Choose your size') },
  connectivity: { title: title('Connectivity'), hint: label('Choose your connectivity') },
  material: { title: label('Case Type'), hint: label('Choose your case type') },
};

interface PickersProps {
  cascade: Cascade;
  /** The field that was picked last; only it takes the screen reader back after a refresh. */
  activeField?: Field;
  /**
   * Reaches the active field only; the others get null, which is distinct from false, the value
   * the active field has when no refresh is running.
   */
  isRefreshing: boolean;
  onPick: (field: Field, value: string) => void;
}

/**
 * A field told by the number is prefilled and disabled. A field without a choice has its reset
 * flag set, so when a new brand clears the chosen model, the model's drop-down is told to drop its
 * old value too.
 */
export const Pickers = ({ cascade, activeField, isRefreshing, onPick }: PickersProps) => (
  <View>
    {shownFields(cascade).map((field) => (
      <View key={field} style={styles.picker}>
        <DropDownField
          {...texts[field]}
          menuList={cascade.options[field]}
          prefilledValue={cascade.identified[field] ?? undefined}
          disabled={cascade.identified[field] !== null}
          isLoading={field === activeField ? isRefreshing : null}
          reset={cascade.chosen[field] === null}
          onValueChange={(value) => onPick(field, value)}
        />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({ picker: { marginVertical: -6 } });
