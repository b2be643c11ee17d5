/*
 * Builds the cards of a refrigerator's dashboard, each with a zone, a title and rows for
 * temperature, modes and food. Rows start as templates with text keys and without a zone;
 * `section` adds the zone and translates the titles. `datasource` picks the cards from the model's
 * attributes, while the other exported builders return fixed layouts or single cards.
 */
import { translate } from '@/app/core/translate';
import type { Brand } from '@/appliances/model/Brand';
import type { ModelAttributes } from '@/appliances/model/ModelAttributes';
import { members } from '@/appliances/model/phases/members';
import { REFSeries } from '@/appliances/model/series';
import { getInventoryTitle } from '../../food/model/inventoryTitles';
import { isFrenchDoor } from '../../food/model/refrigeratorInventoryUtils';
import { getTempSel } from './getTempSel';
import type { RefrigeratorCommandType } from './RefrigeratorCommandType';
import { ROOMS } from './RefrigeratorStatus';
import type { RefrigeratorZone } from './RefrigeratorZone';
import type { InventorySubType, ZoneRow, ZoneSection } from './ZoneSection';

export const TarNixDataKind = members('PRO', 'SPECIAL', 'DEFAULT', 'FRESH_AREA');
export type TarNixDataKind = keyof typeof TarNixDataKind;

/** A row without its zone. The title is still a text key. */
type Row = Omit<ZoneRow, 'zone'>;

const worded = (type: RefrigeratorCommandType, title: string): Row => ({ type, title, description: true });
const temperature = (keyParam: string): Row => ({ type: 'TEMPERATURE', keyParam });
const visual = (title: string) => worded('VISUAL_ZONE', title);
const inventory = (title: string, subType?: InventorySubType) => ({
  ...worded('INVENTORY', title),
  ...(subType && { subType }),
});
/**
 * Shared by many cards, so it keeps the text key; `section` copies the row before adding the zone
 * and the translated title.
 */
const mode = worded('MODE_SELECTION', 'REF.GENERAL.MODE_SELECTION');

const titleOf = (name: string) => `REF.ZONES.${name.toUpperCase()}`;

/**
 * An empty title stays empty and isn't translated. A row without a title, such as a temperature
 * row, gets none.
 */
const section = (zone: RefrigeratorZone, title: string, rows: readonly Row[]): ZoneSection => ({
  zone,
  title: title && translate(title),
  data: rows.map((row) => ({ zone, ...row, ...(row.title && { title: translate(row.title) }) })),
});

function mainSection(zone: RefrigeratorZone, brand?: Brand, keyParam = getTempSel(zone)) {
  const food = zone === 'freezer' ? 'REF.INVENTORY.FREEZER' : getInventoryTitle(brand);
  return section(zone, titleOf(zone), [temperature(keyParam), mode, inventory(food)]);
}

/**
 * The parameter depends on `hasUpperZone`, not on the zone's name: without an upper zone even a
 * freezer card uses tempSelZ3.
 */
export const getDatasourceUpright = (brand: Brand | undefined, hasUpperZone: boolean, isFridge: boolean) =>
  mainSection(isFridge ? 'fridge' : 'freezer', brand, hasUpperZone ? 'tempSelUZ' : 'tempSelZ3');

export function getTarNixData(kind: TarNixDataKind | undefined, zone: RefrigeratorZone, zoneFunction: string) {
  const modes = { ...mode, keyParam: 'tempSelZ3' };
  const food = inventory('REF.INVENTORY.TAR_NIX');
  // The first element of a layout is the card's title, the others are its rows in display order.
  // `zoneFunction` only matters for the kinds that derive their title from it.
  const layouts: Record<TarNixDataKind, readonly [title: string, ...rows: Row[]]> = {
    PRO: [
      'REF.ZONES.TAR_NIX_PRO',
      temperature('tempSelZ3'),
      visual('REF.ZONES.VISUAL_TAR_NIX_PRO'),
      inventory('REF.ZONES.INVENTORY_TAR_NIX_PRO'),
    ],
    SPECIAL: ['REF.ZONES.FRESH_ZERO', modes, food],
    DEFAULT: [titleOf(zoneFunction), modes, visual('REF.FOOD_LIST.TAR_NIX'), food],
    FRESH_AREA: [titleOf(zoneFunction), modes, food],
  };
  const [title, ...rows] = layouts[kind ?? 'DEFAULT'];
  return section(zone, title, rows);
}

/** The card of a variable room, by its function in the model. */
export function getVtRoomSource(
  zoneFunction: string,
  zone: RefrigeratorZone,
  brand?: Brand,
  seriesVersion?: string,
  isPro = false,
  isSpecial = false,
): ZoneSection {
  const food = inventory(getInventoryTitle(brand));
  const title = titleOf(zoneFunction);
  switch (zoneFunction) {
    case 'freshArea':
      // A fresh area is titled like a tarNix: the name passed on is 'tarNix', not 'freshArea'.
      return getTarNixData('FRESH_AREA', zone, 'tarNix');
    case 'tarNix':
      // Special has priority if both flags are set.
      return getTarNixData(isSpecial ? 'SPECIAL' : isPro ? 'PRO' : 'DEFAULT', zone, 'tarNix');
    case 'femBrel':
      return section(zone, title, [mode, inventory('REF.INVENTORY.FEMBREL')]);
    case 'switchZone':
      return section(zone, isFrenchDoor(seriesVersion) ? 'REF.ZONES.TAR_NIX_XL' : title, [
        temperature('tempSelZ4'),
        mode,
        food,
      ]);
    case 'moistZone':
      return section(zone, title, [mode, food]);
    // An unknown or empty function gives a card without rows, which `datasource` then drops.
    default:
      return section(zone, '', []);
  }
}

const grevoliSection = (zone: RefrigeratorZone, brand?: Brand) =>
  section(zone, 'REF.ZONES.GREVOLI', [
    worded('VISUAL_GREVOLI_ZONE', 'REF.GENERAL.MODE_SELECTION'),
    inventory(getInventoryTitle(brand)),
  ]);

/**
 * Only the rows are used, so the title can be empty. The caller appends them to an existing card
 * of the same zone.
 */
export const cabinetSettingsRow = (zone: RefrigeratorZone) =>
  section(zone, '', [worded('CABINET_SETTINGS', 'REF_CMD&CTRL.CABINET_SETTINGS.DRAWER_TITLE')]).data;

export const dataSourceForDemo = () => [
  mainSection('fridge'),
  mainSection('freezer'),
  getVtRoomSource('tarNix', 'vtRoom1'),
];

export function dataSourceForContentsOnly(brand: Brand | undefined, hasPantry: boolean) {
  const card = (zone: RefrigeratorZone, food: string) =>
    section(zone, titleOf(zone), [
      inventory(food, 'INVENTORY_CHECK'),
      inventory('REF.INVENTORY.EXPIRATION_CHECK', 'INVENTORY_EXPIRATION'),
    ]);
  return [
    card('fridge', getInventoryTitle(brand)),
    card('freezer', 'REF.INVENTORY.FREEZER'),
    ...(hasPantry ? [card('pantry', 'REF.INVENTORY.PANTRY')] : []),
  ];
}

/**
 * Neither zone is called 'freezer', so both cards get the brand's inventory title.
 */
export const twoZoneSections = (brand?: Brand) => [mainSection('upper', brand), mainSection('lower', brand)];

/** The cards of a connected refrigerator: first the main zones, then the variable rooms. */
export function datasource(
  series: string | undefined,
  attributes: ModelAttributes,
  brand: Brand | undefined,
  seriesVersion: string | undefined,
  isPro: boolean,
  isSpecial: boolean,
): ZoneSection[] {
  // This series has a single fridge card set by tempSelZ3; its zones and rooms in the attributes
  // are ignored.
  if (series === REFSeries.TIRROVANE) return [getDatasourceUpright(brand, false, true)];
  const named = attributes.zones?.split('|');
  // Without `zones` in the attributes, fridge and freezer are assumed, but no chiller. With
  // 'chiller|fridge' the result is fridge, then chiller: the order comes from this list, not from
  // the attribute.
  const main = (['fridge', 'freezer', 'chiller'] as const).filter(
    (zone) => named?.includes(zone) ?? zone !== 'chiller',
  );
  // 'grevoli' is handled here because `getVtRoomSource` has no case for it and would return an
  // empty card.
  const rooms = ROOMS.map((room) =>
    attributes[room] === 'grevoli'
      ? grevoliSection(room, brand)
      : getVtRoomSource(attributes[room] ?? '', room, brand, seriesVersion, isPro, isSpecial),
  );
  return [...main.map((zone) => mainSection(zone, brand)), ...rooms.filter(({ data }) => data.length > 0)];
}
