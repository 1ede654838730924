/*
 * Joins the size section and the category list through one shared number: the list reports the
 * selected bytes, and the section shows them. It also opens the storage screen for a row that
 * needs the access to all files.
 */
import { useState } from 'react';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { Container } from '@/ui/screen/Container';
import { BackupSizeSection } from './BackupSizeSection';
import { CategoriesSection } from './CategoriesSection';

/** Android's choice of categories during the setup. Each choice is stored at once. */
export function WhatToBackup() {
  const navigation = useAppNavigation();
  // The state setter is passed down as it is, since its constant identity keeps the list's effect
  // from running with each render.
  const [selectedSize, setSelectedSize] = useState(0);
  return (
    <Container>
      <BackupSizeSection selectedSize={selectedSize} />
      <CategoriesSection
        onChange={setSelectedSize}
        askForAllFiles={(onStoragePermissionUpdate) =>
          navigation.navigate('ScopedStoragePermission', { onStoragePermissionUpdate })
        }
      />
    </Container>
  );
}
