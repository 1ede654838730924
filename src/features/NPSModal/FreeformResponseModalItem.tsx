/*
 * Asks in free text why the user gave the rating. The text stays in local state until it is
 * submitted, by the keyboard's send key or by the button; both call the same function.
 */
import { type Ref, useState } from 'react';
import { type HostInstance, StyleSheet } from 'react-native';
import { localize } from '../../localization/localize';
import { DarkButton } from '../../ui/buttons/PillButtons';
import { Title3 } from '../../ui/text/typography';
import { TextArea } from './TextArea';

interface FreeformResponseModalItemProps {
  /**
   * Lets the owner move the accessibility focus to the heading.
   */
  titleRef?: Ref<HostInstance>;
  onSubmit: (reason: string) => void;
}

export function FreeformResponseModalItem({ titleRef, onSubmit }: FreeformResponseModalItemProps) {
  const [reason, setReason] = useState('');
  // The text is passed on as it stands, so `onSubmit` gets an empty string if nothing was typed.
  const submit = () => onSubmit(reason);
  return (
    <>
      <Title3 ref={titleRef} accessibilityRole="header" style={styles.title}>
        {localize('TITLE')('Why did you give this rating?')}
      </Title3>
      <TextArea
        value={reason}
        onChangeValue={setReason}
        returnKeyType="send"
        onSubmitEditing={submit}
        testID="nps-reason"
      />
      <DarkButton title={localize('BUTTON')('Submit')} onPress={submit} testID="nps-submit-btn" />
    </>
  );
}

const styles = StyleSheet.create({ title: { textAlign: 'center', marginBottom: 16 } });
