import type { ImageSourcePropType } from 'react-native';
import type { Features } from '@/config/features/featureTypes';
import type { AppNavigation } from '@/services/navigation/useAppNavigation';

/** Something new that is told once, over the home dashboard. Its texts are localised already. */
export interface FeatureAnnouncement {
  id: string;
  title: string;
  body: string;
  image?: ImageSourcePropType;
  buttonInfo?: { title: string; onPress: (navigation: AppNavigation) => void };
  excludedBrandings: readonly string[];
  /** An empty list shows it nowhere. */
  includedWhitelabels: readonly string[];
  featureFilter?: (features: Features) => boolean | undefined;
  expirationDate?: Date | string | number;
}

/** Whatever stands here is announced. */
export const activeAnnouncements = (): FeatureAnnouncement[] => [];
