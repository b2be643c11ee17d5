/*
 * Picks the steps that tell a person how to enable remote control. The type of appliance chooses a
 * step table; the series, or for ovens the version and brand, then chooses an entry through the
 * lists of takers. A dryer's entry may still be swapped for a rented or paused one. Entry names
 * must match the keys of the step tables, which are typed as plain strings, so a misspelt name
 * compiles and gives undefined.
 */
import { Brand } from '@/appliances/model/Brand';
import { isTD4k1 } from '@/appliances/model/laundryTraits';
import { ApplianceTDSeries, TumbleDryerSeriesVersion, WashingSeries } from '@/appliances/model/laundrySeries';
import { CookingSeriesVersion, MicrowaveSeries } from '@/appliances/model/series';
import type { Assets } from '@/services/configuration/model/Configuration';
import { remoteControlDisabledInfoTD, remoteControlDisabledInfoTD4k1VQP } from './dryerSteps';
import { combiSteps, displaySteps, remoteControlDisabledInfo } from './ovenSteps';
import type { Steps } from './RemoteControlStep';
import { remoteControlDisabledInfoWMWD } from './washerSteps';

type Name = string | undefined;

const [washer, dryer, oven] = [WashingSeries, ApplianceTDSeries, CookingSeriesVersion];

/** Entries of a step table, each with the series that use it. */
type Takers = Readonly<Record<string, readonly Name[]>>;
/**
 * The first entry that lists the series wins, so a series belongs in one list only. Undefined
 * leaves the default to the caller.
 */
const entryOf = (takers: Takers, series: Name) => Object.keys(takers).find((entry) => takers[entry]?.includes(series));

const washerEntries: Takers = {
  sarnoPro: [washer.sarnoPro],
  vokra142Pro: [washer.vokra142Pro],
  lindraPro: [washer.lindraPro],
  wash4k1And4k7: [washer.wash4k1, washer.wash4k7],
  zeth: [washer.zeth],
  kormel: [washer.kormel, washer.kormelPro],
  plovendar: [washer.plovendar],
  kw63: [washer.kw63, washer.kw5, washer.kw4, washer.kw2, washer.wy4],
  better: [washer.better],
  best: [washer.best],
  vokra142: [washer.vokra142],
  vokra168: [washer.vokra168],
  vokra317: [washer.vokra317],
  kivra7: [washer.kivra7],
  wash2m8: [washer.wash2m8],
};

const dryerEntries: Takers = {
  kw63: [dryer.KW63, dryer.NKW63, dryer.kw5, dryer.kw4],
  best: [dryer.best],
  plomb317: [dryer.PLOMB317],
  plomb4k3: [dryer.plomb4k3],
  plomb4k1: [dryer.plomb4k1, dryer.plomb4k7],
  kormel: [dryer.KORMEL, dryer.kormelPro],
};
/**
 * Entries missing here have no steps for rental and fall through to the pause check.
 */
const ofRentedDryers: Record<string, Name> = { plomb4k3: 'plomb4k3Renta', plomb4k1: 'plomb4k1Renta' };
const ofPausedDryers: Record<string, Name> = {
  plomb317: 'genericPause',
  plomb4k1: 'plomb4k1Pause',
  kormel: 'genericPause',
  generic: 'genericPause',
};

const ovenEntries: Takers = {
  qem: [oven.QEM],
  zt4: [oven.ZT4],
  vision: [oven.VISION],
  dunel: [oven.DUNEL],
  nqsEvo: [oven.NQSEVO],
  zt4Tresk: [oven.ZT4_EVO],
  basic: [oven.BASIC],
  fv0: [oven.FV_ZERO],
};

function ovenSteps(seriesVersion: Name, brand: Name, assets: Assets | undefined) {
  if (seriesVersion === oven.GRAPHIC) return displaySteps(assets, 'GRAPHIC');
  if (seriesVersion === oven.COLOR) return displaySteps(assets, 'COLOR');
  // This version has its own texts but shares the pictures of COLOR.
  if (seriesVersion === oven.PREMIUM) return displaySteps(assets, 'PREMIUM', 'COLOR');
  // Has to come before the lists of takers, which would give these two versions zt4 or zt4Tresk
  // whatever the brand.
  const isMordanZt4 = brand === Brand.mordan && (seriesVersion === oven.ZT4 || seriesVersion === oven.ZT4_EVO);
  return remoteControlDisabledInfo()[isMordanZt4 ? 'zt4Mordan' : (entryOf(ovenEntries, seriesVersion) ?? 'nqs')];
}

const controlIs4k1TD = (type: Name, series: Name, brand: Name) => isTD4k1(type, series) && brand === Brand.tresk;

/** The steps for enabling remote control on an appliance; undefined if unknown. */
export function getRemoteControlDisabledInfo(
  type: Name,
  series: Name,
  seriesVersion: Name,
  brand: Name,
  assets: Assets | undefined,
  isPaused = false,
  hasTankPass = false,
): Steps | undefined {
  if (!type) return undefined;
  if (type === 'OV') return ovenSteps(seriesVersion, brand, assets);
  if (type === 'MW') return series === MicrowaveSeries.combi ? combiSteps(assets) : remoteControlDisabledInfo().nqs;
  if (type === 'TD') {
    const isRented = seriesVersion === TumbleDryerSeriesVersion.renta;
    // Rented dryers are kept out because the variant's table has no entry for rental.
    const isVariant = controlIs4k1TD(type, series, brand) && !isRented;
    const table = isVariant ? remoteControlDisabledInfoTD4k1VQP(assets) : remoteControlDisabledInfoTD(assets);
    const entry = entryOf(dryerEntries, series) ?? 'generic';
    // Rental goes before pause, and pause before the plain entry. A rented and paused 4k7 goes
    // from plomb4k1 to plomb4k1Renta; a rented and paused kormelPro has no rental entry and gets
    // genericPause; a paused kw4 has neither and stays with kw63.
    return table[(isRented && ofRentedDryers[entry]) || (isPaused && ofPausedDryers[entry]) || entry];
  }
  // Other types use the dryers' table but the washers' lists: an unlisted series gets the generic
  // step, while zeth gives undefined.
  const table = type === 'WM' || type === 'WD' ? remoteControlDisabledInfoWMWD() : remoteControlDisabledInfoTD(assets);
  return table[hasTankPass ? 'dosivant' : (entryOf(washerEntries, series) ?? 'generic')];
}
