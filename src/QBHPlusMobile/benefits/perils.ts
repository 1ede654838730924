/*
 * Holds the fixed, translated list of what the protection covers, with the icons to match. The
 * icon map comes first and sets which keys an entry may use; the list refers to those keys, and
 * the lookup turns them back into components when a row is drawn.
 */
import { localize } from '@/localization/localize';
import type { IconComponent } from '@/ui/icons/icon';
import { AccidentalDamage, documentClaim, MechanicalBreakdown, PowerSurge } from '@/ui/icons/perilIcons';

/**
 * The type of `icon` is derived from these keys, so an entry that names a missing one doesn't
 * compile, nor does removing one still in use.
 */
const icons = { damage: AccidentalDamage, breakdown: MechanicalBreakdown, power: PowerSurge, documentClaim };

export interface PerilEntry {
  name: string;
  icon: keyof typeof icons;
  longDescription: string;
  /**
   * Held without an asterisk, which the details screen puts before it.
   */
  caveat?: string;
}

const title = localize('TITLE');
const label = localize('LABEL');

/**
 * Shown in this order. The translated names serve as React keys, so they have to differ in each
 * language.
 */
const perils: readonly PerilEntry[] = [
  {
    name: title('Accidental Damage'),
    icon: 'damage',
    longDescription: label(
      'Accidental damage for laptops, wearables and tablets includes drops, cracks, liquid spills, and structural breaks.',
    ),
    caveat: label('Review your coverage documents for all features, benefits, and exclusions.'),
  },
  {
    name: title('Mechanical and Electrical Breakdown'),
    icon: 'breakdown',
    longDescription: label(
      "Coverage for normal wear and tear failures for devices out of the original manufacturer's warranty.",
    ),
    caveat: label(
      'Excludes mobile phones and large appliances. Review your coverage documents for all features, benefits, and exclusions.',
    ),
  },
  {
    name: title('Power Surge'),
    icon: 'power',
    longDescription: label(
      'Protection for your devices for failures resulting from a power surge while they are plugged into a surge protector.',
    ),
    caveat: label(
      'Excludes mobile phones and large appliances. Review your coverage documents for all features, benefits, and exculsions.',
    ),
  },
  {
    name: title('Fast, Easy, Claims'),
    icon: 'documentClaim',
    longDescription: label(
      'Our friendly tech pros are always waiting to help you resolve issues quickly or file a claim.',
    ),
  },
];

/**
 * Hands out the one shared array; its readonly type is what keeps callers from changing it.
 */
export const getPerils = () => perils;

export const useIcon = (key: PerilEntry['icon']): IconComponent => icons[key];
