/*
 * Maps the values of powerMode to their icons and text keys. The keys count from 0 but the values
 * from 1, so '3' has the key ending in 2.
 */
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';

export interface PowerMode {
  /** The value of `powerMode`. */
  val: string;
  icon: AnyIcon;
  /** A text key. */
  text: string;
}

export const powerModes: readonly PowerMode[] = [
  { val: '1', icon: 'icon.wash.night', text: 'program-detail-power-mode-0' },
  { val: '2', icon: 'icon.cross.wind', text: 'program-detail-power-mode-1' },
  { val: '3', icon: 'icon.cross.turbo', text: 'program-detail-power-mode-2' },
];

/**
 * Undefined for an unknown value or ''.
 */
export const powerModeOf = (value: string | undefined) => powerModes.find(({ val }) => val === value);
