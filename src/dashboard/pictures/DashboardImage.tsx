/*
 * Chooses the drawing behind a dashboard card from the card's type, through a partial table with a
 * fallback.
 */
import type { ReactElement } from 'react';
import { DashboardCardType } from '../stack/dashboardCardType';
import {
  CoveragesPicture,
  DeviceHelpPicture,
  FileClaimPicture,
  PlanPicture,
  PrivacyPicture,
  ToolsPicture,
} from './cardPictures';

const pictures: Partial<Record<DashboardCardType, () => ReactElement>> = {
  [DashboardCardType.FILE_CLAIM_CARD]: FileClaimPicture,
  [DashboardCardType.PROTECTION_CARD]: PlanPicture,
  [DashboardCardType.EXTRA_CARD]: ToolsPicture,
  [DashboardCardType.PRIVACY_CARD]: PrivacyPicture,
  [DashboardCardType.SUNDREL]: CoveragesPicture,
};

/** The picture behind a card. */
export function DashboardImage(type: DashboardCardType): ReactElement {
  // Types without an entry in the table, such as DEVICE_CARD and QUILLOR_CARD, get the device help
  // drawing instead of failing.
  const Picture = pictures[type] ?? DeviceHelpPicture;
  return <Picture />;
}
