/*
 * Turns a row of a zone's card into what is drawn: texts, icon, colour state, whether it can be
 * pressed, and the progress of its last command. `shownRow` is the entry; it asks a function per
 * row type for the content, then covers it with whatever stands in the way, such as a fault, a
 * lost connection or a mode. Everything is computed from the row and the card's facts, so nothing
 * is stored between calls.
 */
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import type { SettingState } from '@/_shared/design-system/model/SettingState';
import { translate } from '@/app/core/translate';
import { numberText } from '@/app/core/units';
import { GenericInventory } from '@/generated/icons/refrigerator';
import type { FoodCategory } from '@/services/model/records/foodRecords';
import { getInventoryTitle, getTitleUprightCurrentZone } from '../../../food/model/inventoryTitles';
import type { InventoryListType, RefrigeratorCommandType } from '../../model/RefrigeratorCommandType';
import {
  cabinetFunctionOf,
  isOff,
  temperatureParameterOf,
  type RefrigeratorStatus,
} from '../../model/RefrigeratorStatus';
import { getDescriptionVisualTarNix } from '../../model/tarNixSuggestions';
import { activeModeOf, modeChoicesOf } from '../../model/zoneModes';
import type { ZoneRow } from '../../model/ZoneSection';
import { countText } from './countText';
import { fixingModesOf } from './fixingModes';
import { modeIconOf } from './modeIcons';

/** The state of the last command to a zone. */
export interface ZoneWish {
  zone: string | undefined;
  /**
   * The name of the parameter that the command set. Names starting with `operationMode` belong to
   * the cabinet settings row.
   */
  parameter: string;
  isMode: boolean;
  state: SettingState;
}

/** The data that a card needs in addition to its rows. */
export interface CardFacts {
  status: RefrigeratorStatus;
  hasError: boolean;
  isOffline: boolean;
  /** By zone. Overrides the mode that is derived from the appliance's programs. */
  selectedModes?: Readonly<Record<string, string | undefined>>;
  selectedCategoriesTarNix: readonly FoodCategory[];
  dynamicSwitchZoneInventoryType: InventoryListType;
  /** Undefined until it's loaded. */
  food: { count: number; expiring: number } | undefined;
  /**
   * Several can concern one row; see `stateOf` for which one is shown.
   */
  wishes: readonly ZoneWish[];
}

/**
 * Why a row's normal action isn't available: a mode controls the temperature, or holiday mode has switched the room
 * off.
 */
export type ZoneEvent = 'selected' | 'holiday';

export interface ShownRow {
  title: string;
  secondLine?: string;
  icon: AnyIcon;
  /**
   * Independent of `isPressable`: a row greyed by a mode can still be pressed, and `event` then
   * tells the caller why the normal action doesn't apply.
   */
  isGreyed: boolean;
  isPressable: boolean;
  /** Shown if the row is pressed although it's disabled. */
  disabledReason?: string;
  event?: ZoneEvent;
  state?: SettingState;
}

function inventoryTitleOf(row: ZoneRow, { status, dynamicSwitchZoneInventoryType }: CardFacts) {
  const { brand, values } = status;
  // Its cards have rows for several places, whatever its cabinet is.
  if (status.isContentsOnlyRef) return row.title;
  // The order matters: the premium and upright cases apply to the whole appliance, so they come
  // before the check for the switch zone.
  if (status.isPremium && !status.isFreezer) return translate(getInventoryTitle(brand));
  if (status.isUpright) return translate(getTitleUprightCurrentZone(Number(values.tempSelZ3), brand));
  if (row.zone !== status.vtRoomSwitchZone) return row.title;
  return translate(dynamicSwitchZoneInventoryType === 'FREEZER' ? 'REF.INVENTORY.FREEZER' : getInventoryTitle(brand));
}

function modeOf({ zone }: ZoneRow, { status, selectedModes }: CardFacts) {
  // A mode told by the caller counts only if it's among the zone's choices. Otherwise the mode
  // derived from the status is shown.
  const told = modeChoicesOf(status, zone).find(({ commandType }) => commandType === selectedModes?.[zone]);
  const { title, commandType } = told ?? activeModeOf(status, zone);
  return { secondLine: title, icon: modeIconOf(commandType, status.isUpright) };
}

type Content = (row: ZoneRow, facts: CardFacts) => Pick<ShownRow, 'icon' | 'secondLine'> & { title?: string };

/**
 * The content for each row type, before faults and modes are considered. A missing title falls
 * back to the row's own.
 */
const contents: Record<RefrigeratorCommandType, Content> = {
  TEMPERATURE: ({ zone }, { status }) => ({
    title: `${numberText(status.values[temperatureParameterOf(status, zone)])}° C`,
    icon: 'icon.cross.temperature',
  }),
  MODE_SELECTION: modeOf,
  VISUAL_GREVOLI_ZONE: modeOf,
  // `||` also replaces an empty description, so a room without categories invites the user to say
  // what is in it.
  VISUAL_ZONE: (_, facts) => ({
    secondLine: getDescriptionVisualTarNix(facts.selectedCategoriesTarNix) || translate('REF.ZONE_CARD.SAY_WHAT_IS_IN'),
    icon: GenericInventory,
  }),
  CABINET_SETTINGS: (_, { status }) => ({
    secondLine: translate(`REF.ZONES.${cabinetFunctionOf(status).toUpperCase()}`),
    icon: `icon.cool.${cabinetFunctionOf(status)}`,
  }),
  INVENTORY: (row, facts) => {
    const isExpiry = row.subType === 'INVENTORY_EXPIRATION';
    return {
      title: inventoryTitleOf(row, facts),
      secondLine: isExpiry ? countText('EXPIRING', facts.food?.expiring) : countText('STORED', facts.food?.count),
      icon: isExpiry ? 'icon.cross.time' : 'icon.cool.inventory',
    };
  },
};

function eventOf({ type, zone }: ZoneRow, status: RefrigeratorStatus): ZoneEvent | undefined {
  // Food lists stay usable whatever mode the zone is in.
  if (type === 'INVENTORY') return undefined;
  // Comes before the temperature check, so a zone that is off reports `holiday` even if a mode
  // also controls its temperature.
  if (isOff(status, zone)) return 'holiday';
  return type === 'TEMPERATURE' && fixingModesOf(status, zone).length > 0 ? 'selected' : undefined;
}

function stateOf({ type, zone, keyParam }: ZoneRow, { status, wishes }: CardFacts) {
  // A pro room has no row for modes, as they are started by selecting food.
  const startsModes =
    type === 'MODE_SELECTION' ||
    type === 'VISUAL_GREVOLI_ZONE' ||
    (type === 'VISUAL_ZONE' && status.hasTarNixProEnabled);
  // Decides which row shows a command's progress. Cabinet settings are matched by parameter and
  // modes by zone. Other commands go to rows with a `keyParam`, by zone or by the temperature
  // parameter.
  const isAboutRow = ({ parameter, isMode, ...wish }: ZoneWish) => {
    if (parameter.startsWith('operationMode')) return type === 'CABINET_SETTINGS';
    if (isMode) return wish.zone === zone && startsModes;
    // A confirmed temperature that was set already only ends the mode.
    return keyParam !== undefined && (wish.zone === zone || parameter === temperatureParameterOf(status, zone));
  };
  const states = wishes.filter(isAboutRow).map(({ state }) => state);
  // A waiting command hides the result of others: `failed` and `waiting` together give `waiting`.
  // Otherwise the first state is taken, or undefined if no command concerns the row.
  return states.includes('waiting') ? 'waiting' : states[0];
}

/** The current texts and state of a row on a zone's card; undefined if it's hidden. */
export function shownRow(row: ZoneRow, facts: CardFacts): ShownRow | undefined {
  const { status, hasError, isOffline } = facts;
  const isTemperature = row.type === 'TEMPERATURE';
  // While this mode is on, the row is left out rather than greyed.
  if (isTemperature && status.isKestova2d && status.values.quickModeZ1 === '1') return undefined;

  // Offline, the food lists still open, as only settings need the appliance. A fault blocks them
  // too.
  const isBlocked = hasError || (isOffline && row.type !== 'INVENTORY');
  const event = eventOf(row, status);
  const isGreyed = isBlocked || event !== undefined;
  // Only a known 0 counts. While the food isn't loaded the count is undefined and the row can be
  // pressed.
  const hasNothingDue = row.subType === 'INVENTORY_EXPIRATION' && facts.food?.expiring === 0;
  const { title = row.title ?? '', secondLine, icon } = contents[row.type](row, facts);
  const obstacle = isBlocked ? (hasError ? 'FAULT' : 'OFFLINE') : undefined;
  // A fault or lost connection takes precedence over holiday mode. The event `selected` has no
  // note, so the normal second line stays.
  const note = obstacle ?? (event === 'holiday' && 'HOLIDAY');

  // A greyed temperature shows dashes, as the selected number isn't in effect or can't be relied
  // on. The second line appears only in rows with a description.
  return {
    title: isTemperature && isGreyed ? '- - ° C' : title,
    secondLine: row.description ? (note ? translate(`REF.ZONE_CARD.${note}`) : secondLine) : undefined,
    icon,
    isGreyed,
    isPressable: !isBlocked && !row.isReadOnly && !hasNothingDue,
    disabledReason: obstacle && translate(`REF.ZONE_CARD.${obstacle}_REASON`),
    event,
    state: stateOf(row, facts),
  };
}
