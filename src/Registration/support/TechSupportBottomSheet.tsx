/*
 * Shows a sheet with the number of tech support, which a parent opens and closes through a ref
 * instead of a prop. A single state, isOpen, decides whether it is up, and it is set by the
 * parent's handle, by the close button and by the sheet when it reports that it has closed. The
 * number on the screen and the one that is dialled come from the same constant, so they can't
 * differ.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TECH_SUPPORT_PHONE_NUMBER } from '@/config/environment';
import { localize } from '@/localization/localize';
import { links } from '@/platform/links';
import { ignore } from '@/services/helpers/ignore';
import { Touchable } from '@/ui/accessibility/Touchable';
import { CloseButton } from '@/ui/buttons/CloseButton';
import { Illustration } from '@/ui/illustrations/Illustration';
import { Portal } from '@/ui/portal/Portal';
import { DraggableSheet } from '@/ui/sheets/DraggableSheet';
import { Body, Title, Title3 } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';

/**
 * What the holder of the ref can do. Both methods only set the state, so close() doesn't call
 * onClose.
 */
export interface TechSupportSheet {
  expand(): void;
  close(): void;
}

interface TechSupportBottomSheetProps {
  /**
   * The sheet starts closed and nothing inside raises it, so without a ref it never appears.
   */
  ref?: Ref<TechSupportSheet>;
  /** Called by the sheet's close button. */
  onClose?: () => void;
}

/**
 * The tel: scheme hands the number over to the phone's own dialler. A failure to open it is
 * dropped, and the user can still read the number and dial it by hand.
 */
const call = () => links.openURL(`tel:${TECH_SUPPORT_PHONE_NUMBER}`).catch(ignore);

/** Offers a call to users who can't log in. It stays out of sight until its holder raises it. */
export function TechSupportBottomSheet({ ref, onClose }: TechSupportBottomSheetProps) {
  // The sheet's onClosed sets this back to false. If it stayed true after the sheet had closed by
  // itself, the next expand() would change nothing and the sheet would stay down.
  const [isOpen, setOpen] = useState(false);
  const { colors } = useTheme();
  // The empty list keeps the same handle for as long as the sheet is mounted. That works because
  // the methods use nothing but setOpen, which React never exchanges.
  useImperativeHandle(ref, () => ({ expand: () => setOpen(true), close: () => setOpen(false) }), []);

  const label = localize('LABEL');
  return (
    <Portal>
      <DraggableSheet
        isOpen={isOpen}
        onClosed={() => setOpen(false)}
        snapPoints={['content']}
        style={styles.sheet}
      >
        <CloseButton
          style={styles.close}
          onPress={() => {
            // Closes first and then tells the holder. The callback belongs to this button alone:
            // when the sheet reports through onClosed, only the state changes.
            setOpen(false);
            onClose?.();
          }}
        />
        <View style={styles.content}>
          <Illustration name="techSupportCall" width={217} height={150} />
          <Title3 style={styles.question}>{label("Can't login?")}</Title3>
          <Title accessibilityRole="header" style={styles.centred}>
            {label('Our tech support\ncan help with that!')}
          </Title>
          <View style={styles.call}>
            <Body>{label('Call')}</Body>
            <Touchable accessibilityRole="link" onPress={call}>
              <Body style={[styles.number, { color: colors.primary }]}>{TECH_SUPPORT_PHONE_NUMBER}</Body>
            </Touchable>
          </View>
          <Body style={styles.centred}>{label('Available from 8:00 a.m. - midnight ET.')}</Body>
        </View>
      </DraggableSheet>
    </Portal>
  );
}

const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: 8, borderTopRightRadius: 8 },
  close: { alignSelf: 'flex-end', marginRight: 16 },
  content: { alignItems: 'center', paddingHorizontal: 24, paddingBottom: 40, rowGap: 16 },
  question: { fontWeight: '500' },
  centred: { textAlign: 'center' },
  call: { flexDirection: 'row', columnGap: 4 },
  number: { fontWeight: 'bold' },
});
