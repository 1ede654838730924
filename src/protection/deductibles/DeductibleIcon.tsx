/*
 * Picks the picture for a kind of fee and passes size and style on to it.
 */
import type { Deductible } from '@/config/routes/plan';
import type { IconComponent, IconProps } from '@/ui/icons/icon';
import { AccidentalDamage, HardwareService, Loss, ScreenDamage } from '@/ui/icons/perilIcons';

/**
 * The Record makes a new kind in the type a compile error until it has an icon here.
 */
const icons: Record<NonNullable<Deductible['type']>, IconComponent> = {
  LOSS_AND_THEFT: Loss,
  MECHANICAL_BREAKDOWN: HardwareService,
  OTHER_ACCIDENTAL_DAMAGE: AccidentalDamage,
  SCREEN_DAMAGE: ScreenDamage,
};

/** A kind that this version of the app doesn't know has no picture. */
export function DeductibleIcon({
  deductibleType,
  ...look
}: IconProps & { deductibleType?: Deductible['type'] }) {
  const Icon = deductibleType && icons[deductibleType];
  return Icon ? <Icon {...look} /> : null;
}
