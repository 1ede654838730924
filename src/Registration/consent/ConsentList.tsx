/*
 * Lays out the agreement as one scrolling page: header, a row for each document, and the footer
 * with the button. Rows report their changes to the selection held by `useConsentSelection`, and
 * the same selection decides whether the button is enabled and what is submitted. On some Android
 * builds a disclosure dialog stands between the button and the submission.
 */
import { type ReactElement, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { LegalItem } from '@/config/consentTypes';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { isAndroid } from '@/platform/operatingSystem';
import { type ConsentChoice, isAgreementComplete } from './consentSelection';
import { LegalButtonFactory } from './LegalButtonFactory';
import { ListFooter } from './ListFooter';
import { ProminentDisclosureDialog } from './ProminentDisclosureDialog';
import { useConsentSelection } from './useConsentSelection';

interface ConsentListProps {
  header: ReactElement;
  legalItems: readonly LegalItem[];
  /** Shows what the user decided on an earlier visit. */
  restoresChoices: boolean;
  onOpen: (item: LegalItem) => void;
  onSubmit: (selection: readonly ConsentChoice[]) => void;
  isSaving: boolean;
  errorMessage?: string;
}

export function ConsentList({
  header,
  legalItems,
  restoresChoices,
  onOpen,
  onSubmit,
  isSaving,
  errorMessage,
}: ConsentListProps) {
  const { bottom } = useSafeAreaInsets();
  // Rows, footer and submission share this one selection, so what is sent is what the boxes show.
  const { selection, handleLegalSelection } = useConsentSelection(legalItems, restoresChoices);
  const [isDialogShown, setDialogShown] = useState(false);

  // Where the dialog is required, the press only opens it and nothing is submitted until the user
  // continues there.
  const agree = () => {
    if (isAndroid && whiteLabelConfiguration.showContactDisclosureDialog) setDialogShown(true);
    else onSubmit(selection);
  };

  return (
    <ScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom }]}>
      <View>
        {header}
        {legalItems.map((item, index) => (
          <LegalButtonFactory
            key={item.type}
            item={item}
            index={index}
            total={legalItems.length}
            selection={selection}
            onSelect={handleLegalSelection}
            onOpen={onOpen}
          />
        ))}
      </View>
      <ListFooter
        disabled={!isAgreementComplete(legalItems, selection)}
        isSaving={isSaving}
        errorMessage={errorMessage}
        onPress={agree}
      />
      <ProminentDisclosureDialog
        visible={isDialogShown}
        onCancel={() => setDialogShown(false)}
        onContinue={() => {
          // Closed before submitting, so that the progress and an error in the footer aren't
          // covered.
          setDialogShown(false);
          onSubmit(selection);
        }}
      />
    </ScrollView>
  );
}

/**
 * With few documents the footer sits at the bottom of the window; with many it follows the last
 * row and scrolls along.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'space-between' },
});
