/*
 * Chooses an appliance's icon and working animation from two tables. Both getters go through
 * keysOf, so the two answers come from the same entry and cannot disagree about the type or
 * series. Unknown input never throws: it ends at the placeholder or, for a refrigerator, at the
 * model with several doors.
 */
import type { IconMonochromeName } from './monochromeIcons';

/**
 * The icon is checked against the known names by its type, but `working` is any string, so a
 * misspelt animation compiles. In an entry without one, index 1 gives undefined.
 */
type Keys = readonly [icon: IconMonochromeName, working?: string];

/** For each type of appliance, and for a group of air conditioners, its icon and the animation that shows it at work. */
const keysOfType: Readonly<Record<string, Keys>> = {
  AW: ['icon.hvac.appliance-atw', 'ATW'],
  WC: ['icon.cool.wine-cellar', 'WC'],
  WH: ['icon.hvac.appliance-hpwh', 'WH'],
  RVC: ['icon.cook.q-uenix'],
  OV: ['icon.cook.oven', 'OV'],
  MW: ['icon.cook.microwave', 'MW'],
  IH: ['icon.cook.coil', 'IH'],
  HO: ['icon.cook.range-hood', 'HO'],
  AS: ['icon.cook.air-scanner', 'AS'],
  AP: ['icon.cook.air-purifier', 'AP'],
  AC: ['icon.hvac.air-conditioner', 'AC'],
  AC_GROUP: ['icon.hvac.air-conditioner-double', 'AC'],
  DW: ['icon.wash.applinace-dw', 'DW'],
  WM: ['icon.wash.applinace-wm', 'WM'],
  WD: ['icon.wash.applinace-wm', 'WM'],
  TD: ['icon.wash.applinace-wm', 'TD'],
  FRE: ['icon.cool.fre-appliance', 'FRE'],
  KT: ['icon.cook.kettle', 'KT'],
  MB: ['icon.cook.kettle', 'KT'],
  HW: ['icon.hvac.appliance-hpwh', 'HW'],
  CVC: ['icon.cook.vacuum'],
  CH: ['icon.cook.chopper'],
  HB: ['icon.cook.handblender'],
  BL: ['icon.cook.blender', 'BL'],
  TO: ['icon.cook.toaster', 'TO'],
  AF: ['icon.cook.fryer'],
  TV: ['icon.hvac.tv', 'TV'],
  IN: ['icon.ener.appliance-inverter', 'IN'],
  NC: ['icon.wash.cabinet', 'NC'],
  CM: ['icon.cook.coffee-maker'],
  LC: ['icon.wash.applinace-lc'],
  VE: ['icon.hvac.erv', 'ERV'],
};

/** Refrigerators with one door, by series version. All others have several. */
const keysOfRefrigerator: Readonly<Record<string, Keys>> = {
  monodoorFreezer: ['icon.cool.freezer', 'FRE'],
  monodoorFreezerPremium: ['icon.cool.freezer', 'FRE'],
  monodoorRefrigeratorPremium: ['icon.cool.fridge', 'REF'],
  tirrovaneUpright: ['icon.cool.fridge', 'REF'],
  upright306Kivra1: ['icon.cool.fridge', 'REF'],
};

type Name = string | null | undefined;

/**
 * Object.hasOwn keeps inherited names such as 'constructor' from returning a function. Null,
 * undefined and an empty string give undefined before the table is read.
 */
const find = (table: Readonly<Record<string, Keys>>, name: Name) =>
  name && Object.hasOwn(table, name) ? table[name] : undefined;

/**
 * REF has no entry in keysOfType and must be caught first, or it would get the placeholder. Its
 * series may be missing or unknown; for other types the series is ignored. Names are compared
 * exactly, so 'ov' does not match OV.
 */
const keysOf = (type: Name, seriesVersion: Name): Keys =>
  type === 'REF'
    ? (find(keysOfRefrigerator, seriesVersion) ?? ['icon.cool.ref-appliance', 'REF'])
    : (find(keysOfType, type) ?? ['icon.cross.placeholder']);

/** The icon of an appliance. */
export const getApplianceIconHubNew = (type: Name, seriesVersion?: Name) => keysOf(type, seriesVersion)[0];

/** The animation of an appliance at work, for the types that have one. */
export const getWorkingApplianceIconHubNew = (type: Name, seriesVersion?: Name) => keysOf(type, seriesVersion)[1];

/**
 * With the type fixed to REF, an unknown or missing series gives 'icon.cool.ref-appliance', not
 * the placeholder.
 */
export const getUprightMonodoorREFIconNew = (seriesVersion: Name) => getApplianceIconHubNew('REF', seriesVersion);
/** @public */
export const getUprightMonodoorREFWorkingIconNew = (seriesVersion: Name) =>
  getWorkingApplianceIconHubNew('REF', seriesVersion);
