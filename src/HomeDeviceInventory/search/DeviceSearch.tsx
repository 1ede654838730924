/*
 * Draws the heading of the device search and, below it, one of two fields. Given `onFocus`, it is
 * a pressable imitation that opens the search elsewhere; otherwise it is a real `SearchBar` whose
 * term the caller holds.
 */
import Camera from 'lucide-react-native/icons/camera';
import { View } from 'react-native';
import { isVisionSearchEnabled } from '@/config/buildSwitches';
import { localize } from '@/localization/localize';
import { Touchable } from '@/ui/accessibility/Touchable';
import { styled, theme } from '@/ui/theme/styled';
import { BodyText, Heading2Text, TitleTextBold } from '../ui/texts';
import { themedIcon } from '../ui/themedIcon';
import { MagnifyingGlass, SearchBar } from './SearchBar';

/**
 * Shared with the search sheet, so that the imitation and the real field show the same prompt. It
 * is also the real field's accessibility label, by which the test finds it.
 */
export const searchPrompt = 'eg. Amazon Echo';

const heading = localize('LABEL')('Search and add devices');
const subHeading = localize('LABEL')('Find user manuals, how-to guides, tips and tricks');

/**
 * Drawn only in the pressable form and only if the build switch is on. It gets no press handler of
 * its own: a press on it counts as one on the field.
 */
const VisionCamera = themedIcon(Camera, 'searchIcon');

/**
 * Must not gain an `onFocus`: the component tells the two forms apart by the mere presence of that
 * key, even if its value is undefined.
 */
interface LiveField {
  searchTerm: string;
  disabled?: boolean;
  onClearPressed: () => void;
  onTextChanged: (term: string) => void;
}

/** With `onFocus` it only looks like a search field, and opens the search; without, the user types here. */
export const DeviceSearch = (field: { onFocus: () => void } | LiveField) => (
  <Block>
    <TitleTextBold accessibilityRole="header">{heading}</TitleTextBold>
    <SubHeading>{subHeading}</SubHeading>
    {'onFocus' in field ? (
      <Field
        accessibilityLabel={`${heading}, ${searchPrompt}`}
        onPress={field.onFocus}
        testID="device-search"
      >
        <MagnifyingGlass />
        <Prompt>{searchPrompt}</Prompt>
        {isVisionSearchEnabled && <VisionCamera height={20} />}
      </Field>
    ) : (
      <SearchBar
        searchTerm={field.searchTerm}
        searchPrompt={searchPrompt}
        disabled={field.disabled}
        onClearPress={field.onClearPressed}
        onTextChange={field.onTextChanged}
      />
    )}
  </Block>
);

const SubHeading = styled(BodyText, { marginBottom: 12 });
const Block = styled(View, { gap: 4, paddingHorizontal: 16, paddingVertical: 24 });
/**
 * Takes up the free width, which pushes the camera icon to the far end.
 */
const Prompt = styled(Heading2Text, { flex: 1, color: theme.colors.textSecondary });
const Field = styled(Touchable, {
  minHeight: 44,
  paddingHorizontal: 12,
  flexDirection: 'row',
  alignItems: 'center',
  gap: 8,
  borderWidth: 1,
  borderRadius: 13,
  borderColor: theme.colors.lightOutline,
});
