/*
 * Draws the plain frame, with no content of its own, and reports a tap as FILE_CLAIM_CARD.
 */
import { DashboardCardType } from '../stack/dashboardCardType';
import { CardFrame, type DashboardCardProps } from './CardFrame';

const type = DashboardCardType.FILE_CLAIM_CARD;

export const FileClaimCard = ({ onPress, ...texts }: DashboardCardProps) => (
  <CardFrame {...texts} type={type} verticalParallaxAmount={0.05} onPress={() => onPress(type)} />
);
