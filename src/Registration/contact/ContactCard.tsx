/*
 * Shows a value on a card and lets the user edit a draft of it in a modal. The parent owns the
 * value: typing changes the draft alone, Save hands it to onChange, and closing leaves the value
 * as it was.
 */
import { type ComponentProps, type ComponentType, useState } from 'react';
import { Body } from '@/ui/text/typography';
import { EditableCard } from '../address/EditableCard';
import { EditInfoModal } from '../address/EditInfoModal';
import type { EmailInput } from './contactFields';

interface ContactCardProps extends Omit<ComponentProps<typeof EditableCard>, 'onEdit'> {
  value: string;
  onChange: (value: string) => void;
  modalTitle: string;
  /**
   * Both inputs in contactFields take the same props, so either fits here.
   */
  Input: ComponentType<ComponentProps<typeof EmailInput>>;
}

/** A contact on file, with a window to correct it in. */
export function ContactCard({ value, onChange, modalTitle, Input, ...card }: ContactCardProps) {
  const [isEditing, setEditing] = useState(false);
  const [draft, setDraft] = useState(value);

  return (
    <EditableCard
      {...card}
      onEdit={() => {
        // Without this reset, text from an edit closed unsaved would stay in the draft, and a Save
        // without typing would hand it on.
        setDraft(value);
        setEditing(true);
      }}
    >
      <Body>{value}</Body>
      <EditInfoModal
        isVisible={isEditing}
        title={modalTitle}
        onPressClose={() => setEditing(false)}
        onPressSave={() => {
          onChange(draft);
          setEditing(false);
        }}
        inputForm={<Input defaultValue={value} forceFocus onEdit={setDraft} />}
      />
    </EditableCard>
  );
}
