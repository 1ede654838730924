import Camera from 'lucide-react-native/icons/camera';
import Search from 'lucide-react-native/icons/search';
import { View } from 'react-native';
import { isVisionSearchEnabled } from '@/config/buildSwitches';
import { localize } from '@/localization/localize';
import { Touchable } from '@/ui/accessibility/Touchable';
import { styled, theme } from '@/ui/theme/styled';
import { BodyText, Heading2Text, TitleText } from '../ui/texts';
import { themedIcon } from '../ui/themedIcon';

export const searchPrompt = 'eg. Amazon Echo';

const heading = localize('LABEL')('Search and add devices');
const subHeading = localize('LABEL')('Find user manuals, how-to guides, tips and tricks');

const MagnifyingGlass = themedIcon(Search, 'searchIcon');
const VisionCamera = themedIcon(Camera, 'searchIcon');

/** Looks like a search field, and opens the search. */
export const DeviceSearch = ({ onFocus }: { onFocus: () => void }) => (
  <Block>
    <Heading accessibilityRole="header">{heading}</Heading>
    <BodyText>{subHeading}</BodyText>
    <Field accessibilityLabel={`${heading}, ${searchPrompt}`} onPress={onFocus} testID="device-search">
      <MagnifyingGlass />
      <Prompt>{searchPrompt}</Prompt>
      {isVisionSearchEnabled && <VisionCamera height={20} />}
    </Field>
  </Block>
);

const Block = styled(View, { gap: 4, paddingHorizontal: 16, paddingVertical: 24 });
const Heading = styled(TitleText, { fontWeight: 'bold' });
const Prompt = styled(Heading2Text, { flex: 1, color: theme.colors.textSecondary });
const Field = styled(Touchable, {
  minHeight: 44,
  marginTop: 12,
  paddingHorizontal: 12,
  flexDirection: 'row',
  alignItems: 'center',
  gap: 8,
  borderWidth: 1,
  borderRadius: 13,
  borderColor: theme.colors.lightOutline,
});
