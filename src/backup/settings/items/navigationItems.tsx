/*
 * Draws two rows of the backup settings, each with a description that it looks up for itself. Both
 * begin with a loading text, ask again whenever their screen gains focus, and hand what they find
 * to an optional callback of the parent as well. The schedule row also listens for a write of the
 * stored schedule. A lookup that fails is ignored, so the row keeps the text it had.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { storageKeys } from '@/config/storageKeys';
import { localize } from '@/localization/localize';
import { isIOS } from '@/platform/operatingSystem';
import { ignore } from '@/services/helpers/ignore';
import { usePersistence } from '@/services/storage/backupConfigPersistence';
import { onValueStored } from '@/services/storage/storedValues';
import {
  getBackupEnabledCategoriesLocalizedDescription,
  getBackupEnabledCategoryNames,
} from '../../permissions/categories';
import { getAutoBackupScheduleDescription, getAutoBackupScheduleFrequency } from '../../scheduleTexts';
import { ListItem } from './ListItem';

const label = localize('LABEL');
const loading = label('Loading...');
const notSelected = label('Not selected');

/** A new function makes the row read again. */
type Report = (text: string) => void;

export function WhatToBackupSettingNavigationItem(props: {
  onPress: () => void;
  onCategoriesUpdate?: Report;
}) {
  const { onPress, onCategoriesUpdate } = props;
  const [description, setDescription] = useState(loading);
  useFocusEffect(
    useCallback(() => {
      // The two answers are awaited together: if either lookup fails, neither the parent nor the
      // row hears of the other.
      Promise.all([getBackupEnabledCategoryNames(), getBackupEnabledCategoriesLocalizedDescription()]).then(
        ([names, localized]) => {
          // Null names are withheld from the parent, while the row still gets a text: a missing
          // description shows as "Not selected".
          if (names !== null) onCategoriesUpdate?.(names);
          setDescription(localized ?? notSelected);
        },
        ignore,
      );
    }, [onCategoriesUpdate]),
  );
  return <ListItem title={label('What to back up')} description={description} onPress={onPress} />;
}

export function WhenToBackupSettingNavigationItem(props: { onPress: () => void; onScheduleUpdate?: Report }) {
  const { onPress, onScheduleUpdate } = props;
  const persistence = usePersistence();
  const [description, setDescription] = useState(loading);
  // The braces keep the promise from being returned, since a focus effect may return nothing but a
  // cleanup function.
  const refresh = useCallback(() => {
    Promise.all([
      getAutoBackupScheduleDescription(persistence),
      getAutoBackupScheduleFrequency(persistence),
    ]).then(([text, frequency]) => {
      setDescription(text ?? notSelected);
      // Unlike the category row, this one reports a missing value too, as the localized "Not
      // selected".
      onScheduleUpdate?.(frequency ?? notSelected);
    }, ignore);
  }, [persistence, onScheduleUpdate]);

  useFocusEffect(refresh);
  // Quick setup stores the first schedule only after its rows are shown.
  useEffect(() => onValueStored(storageKeys.BACK_UP_SCHEDULE, refresh), [refresh]);

  const title = isIOS ? label('When to send a backup reminder') : label('When to back up');
  return <ListItem title={title} description={description} onPress={onPress} />;
}
