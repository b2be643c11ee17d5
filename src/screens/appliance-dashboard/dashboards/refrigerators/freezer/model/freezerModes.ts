/*
 * Turns a freezer's reported parameters into a mode or a line of text. The mode tables map
 * parameter names to modes, and firstOn searches a table from the top, so the order of the entries
 * is their priority. selectedModeOf looks at the whole appliance, while freezerStatusLine looks at
 * one zone and only gets to the modes if no more important state applies.
 */
import { translate } from '@/app/core/translate';
import type { InventoryListType } from '../../model/RefrigeratorCommandType';
import type { RefrigeratorOptionType } from '../../model/RefrigeratorOptionType';
import type { RefrigeratorStatus, ZoneValues } from '../../model/RefrigeratorStatus';
import type { RefrigeratorZone } from '../../model/RefrigeratorZone';

/** Modes by the parameter that switches them. The first one that is on is used. */
type Modes = Readonly<Record<string, RefrigeratorOptionType>>;

const ofOneZone: Modes = { energySavingStatus: 'ECO_MODE', quickModeZ2: 'SUPER_FREEZE' };

/**
 * Entries for the upper zone come first. If superFreezeModeUZ and quickModeZ2 are both '1', the
 * result is SUPER_FREEZE_UZ.
 */
const ofTwoZones: Modes = {
  superFreezeModeUZ: 'SUPER_FREEZE_UZ',
  freezeModeUZ: 'FREEZER_UZ',
  freezingModeUZ: 'FREEZER_UZ',
  freezeModeLZ: 'FREEZER_LZ',
  freezingModeLZ: 'FREEZER_LZ',
  softFreezeMode: 'SOFT_FREEZE',
  quickModeZ2: 'SUPER_FREEZE_LZ',
  deepFreezeModeLZ: 'DEEP_FREEZE',
};

/**
 * Each zone lists only its own switches, so the other zone's mode can't show up in its line. With
 * deepFreezeModeLZ and superFreezeModeUZ on, the lower zone shows DEEP_FREEZE.
 */
const inStatusLine: Partial<Record<RefrigeratorZone, Modes>> = {
  upper: { superFreezeModeUZ: 'SUPER_FREEZE_UZ', softFreezeMode: 'SOFT_FREEZE', freezeModeUZ: 'FREEZER_UZ' },
  lower: { quickModeZ2: 'SUPER_FREEZE_LZ', deepFreezeModeLZ: 'DEEP_FREEZE', freezeModeLZ: 'FREEZER_LZ' },
  freezer: ofOneZone,
};

/**
 * Only the string '1' counts as on; '0' and a missing value are both off. The result is undefined
 * if nothing is on.
 */
const firstOn = (modes: Modes, values: ZoneValues) => Object.entries(modes).find(([name]) => values[name] === '1')?.[1];

/** The active mode according to the parameters. The card ignores it if it's for another zone. */
export const selectedModeOf = ({ isPremium, values }: Pick<RefrigeratorStatus, 'isPremium' | 'values'>) =>
  firstOn(isPremium ? ofTwoZones : ofOneZone, values) ?? 'NO_MODE_SELECTED';

export interface FreezerFacts extends Pick<RefrigeratorStatus, 'values' | 'isContentsOnlyRef'> {
  zone: RefrigeratorZone;
  isUpdating: boolean;
  isOffline: boolean;
  hasError: boolean;
  /** The current type of the switch zone, if there is one. */
  switchZoneInventory?: InventoryListType;
}

/** A short text for the freezer's status. */
export function freezerStatusLine({ zone, values, ...facts }: FreezerFacts) {
  if (facts.isContentsOnlyRef) return '';
  if (facts.isUpdating) return translate('WASHING_CMD&CTRL.UPDATING_FIRMWARE_STATUS.TITLE');
  if (facts.isOffline) return translate('REF.STATUS.NOT_CONNECTED');
  if (facts.hasError) return translate('REF.STATUS.ERROR');
  // Without a known inventory type, vtRoom2 falls through to the lookup below, has no modes there
  // and gets an empty line.
  if (zone === 'vtRoom2' && facts.switchZoneInventory)
    return translate(`REF_CMD&CTRL.MODALITIES.${facts.switchZoneInventory === 'FREEZER' ? 'FREEZING' : 'COOLING'}`);
  const modes = inStatusLine[zone];
  if (!modes) return zone === 'fridge' ? translate('REF_CMD&CTRL.MODALITIES.COOLING') : '';
  const mode = firstOn(modes, values);
  // A zone with modes but none switched on is simply freezing.
  return translate(mode ? `PROGRAMS.FRE.${mode}` : 'REF_CMD&CTRL.MODALITIES.FREEZING');
}
