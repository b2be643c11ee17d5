/*
 * Tells how full the tank behind a dosing option is, as a translated label with a colour variant.
 * The option's key decides the source: a status per tank, a dishwasher's own reading, or a plain
 * warning flag. Each source has its own table from raw status to level, and the badge is built
 * from the level found there. The variant then also decides whether the tank can dose at all.
 */
import { translate } from '@/app/core/translate';
import type { Appliance } from '@/appliances/model/Appliance';
import { isDW } from '@/appliances/model/ApplianceType';
import { isAutodoseMultiTankParam } from '@/appliances/model/autodoseTanks';
import { hasFlag, LaundryFlag, unitValue } from '@/appliances/model/laundryStatus';
import type { Named } from '@/appliances/model/ParameterName';
import { firstNumberIn } from '../../engine/model/options/multiTank';

declare module '@/appliances/model/ParameterName' {
  interface StatusParameters extends Named<`statusBox${number}`> {}
}

export interface LevelBadge {
  label: string;
  variant: 'warning' | 'error' | 'enabled' | 'disabled';
}

type Level = readonly [text: string, variant: LevelBadge['variant']];

const FULL: Level = ['WASHING_CMD&CTRL.MAINTENANCE.CONSUMABLE_LEVELS.FULL', 'enabled'];
const ALMOST_EMPTY: Level = ['WASHING_CMD&CTRL.MAINTENANCE_CONSUMABLE_LEVELS.ALMOST_EMPTY', 'warning'];
const EMPTY: Level = ['WASHING_CMD&CTRL.MAINTENANCE_CONSUMABLE_LEVELS.EMPTY', 'error'];
const NOT_INSTALLED: Level = ['WASHING_CMD_CTRL.MAINTENANCE_CONSUMABLE_LEVELS.NOT_INSTALLED', 'disabled'];

const badgeOf = ([text, variant]: Level): LevelBadge => ({ label: translate(text), variant });

/**
 * Takes the table first and the status later, so that one lookup serves every source. A status
 * that the table lacks gives undefined, which leaves the fallback to the caller.
 */
const badgesBy = (levels: Readonly<Record<string, Level | undefined>>) => (status: string | undefined) => {
  const level = levels[status ?? ''];
  return level && badgeOf(level);
};

export const getBadgesFromStatus = badgesBy({ warning: ALMOST_EMPTY, empty: EMPTY, full: FULL });

export const getBadgesFromStatusForAutodoseDetergent = badgesBy({
  0: ['DW_CMD_CTRL.MAINTENANCE_CONSUMABLE_LEVELS.OK', 'enabled'],
  1: ['DW_CMD_CTRL.MAINTENANCE_CONSUMABLE_LEVELS.EXHAUSTED', 'error'],
});

/**
 * A tank that reports anything but 1 or 2 counts as not installed.
 */
export const getBadgesFromStatusForMultiTankParams = (status: string | undefined) =>
  badgesBy({ 1: FULL, 2: EMPTY })(status) ?? badgeOf(NOT_INSTALLED);

/**
 * Both the status and the percentage of an option lead to the same flag, since they dose from one
 * tank.
 */
const warnings: Readonly<Record<string, LaundryFlag | undefined>> = {
  autoDetergentStatus: LaundryFlag.DETERGENT_LOW,
  detergentPercent: LaundryFlag.DETERGENT_LOW,
  autoSoftenerStatus: LaundryFlag.SOFTENER_LOW,
  softenerPercent: LaundryFlag.SOFTENER_LOW,
};

/** How full the tank is from which this option doses. Of two tanks only a warning is reported. */
export function tankBadge(appliance: Appliance | undefined, key: string): LevelBadge | undefined {
  if (isAutodoseMultiTankParam(key)) {
    // The tank's number comes from the option's key: a key whose first number is 2 reads
    // statusBox2.
    const status = unitValue(appliance, `statusBox${firstNumberIn(key)}`);
    // No status at all means no badge, which differs from the "not installed" of an unknown
    // status.
    return status === undefined ? undefined : getBadgesFromStatusForMultiTankParams(status);
  }
  const flag = warnings[key];
  if (!flag) return undefined;
  // Here the flag's value is read as 0 or 1, so a full tank gets a badge too.
  if (isDW(appliance?.applianceTypeName)) return getBadgesFromStatusForAutodoseDetergent(unitValue(appliance, flag));
  return hasFlag(appliance, flag) ? getBadgesFromStatus('warning') : undefined;
}

/**
 * An almost empty tank still doses, and so does one without a badge.
 */
export const cannotDose = (badge: LevelBadge | undefined) =>
  badge?.variant === 'error' || badge?.variant === 'disabled';
