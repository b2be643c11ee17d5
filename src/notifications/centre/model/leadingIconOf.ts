/*
 * Chooses an icon by patterns in a notice's type, so the order of the list matters: 'END_DOOR'
 * gets the danger icon, not the check.
 */
import type { IconMonochromeName } from '@/media/icons/model/monochromeIcons';

/** The first that fits the notice's type. */
const icons: readonly (readonly [RegExp, IconMonochromeName])[] = [
  [/ERROR|DOOR/, 'icon.cross.danger'],
  [/^END_/, 'icon.cross.check'],
  [/^MULTI_ACCOUNT/, 'icon.cross.multi-account'],
  [/TEMPERATURE/, 'icon.cross.temperature'],
  [/AUTODOSE|DOSIVANT|SALT|RINSE_AID/, 'icon.wash.special-detergent'],
  [/WATER/, 'icon.wash.water-efficiency'],
  [/MAINTENANCE|FILTER/, 'icon.cross.settings'],
];

/**
 * An empty or unknown type fits no pattern and gets the general icon.
 */
export const leadingIconOf = (type = ''): IconMonochromeName =>
  icons.find(([pattern]) => pattern.test(type))?.[1] ?? 'icon.cross.notifications';
