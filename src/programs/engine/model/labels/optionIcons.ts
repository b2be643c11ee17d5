/*
 * Picks the glyph for an option at its value. The type of appliance splits the path: dryers and
 * the other appliances each check their own special cases in order, and then look in a table by
 * option and value. The tables are built by spreading, so a later entry replaces an earlier one of
 * the same key. Options whose icon doesn't tell a value take it from `optionRows`.
 */
import { isTD } from '@/appliances/model/ApplianceType';
import { TumbleDryerSeriesVersion } from '@/appliances/model/laundrySeries';
import { isJvPlus, isKW5, isKW63, isTD529 } from '@/appliances/model/laundryTraits';
import type { GlyphName } from '@/media/icons/model/glyphs';
import { optionRows } from '../options/optionRows';
import { isOn } from '../values';
import { byOption } from './valueLabels';

type Icons = Readonly<Record<string, GlyphName | undefined>>;
/**
 * Fixes the entry type to GlyphName, so that the literals are checked and don't widen to string.
 */
const icons = (id: string, entries: Readonly<Record<string, GlyphName>>) => byOption(id, entries);

/** The icon of each option, and of the figures that are shown beside options on a card. */
export const ApplianceCommandsIcons: Icons = {
  ...Object.fromEntries(optionRows.map(({ key, glyph }) => [key, glyph])),
  loadCapacity: 'vokra317-load',
  energyLabel: 'energy-efficiency',
  waterEfficiency: 'water-efficiency',
  moreOptions: 'add-circle',
};

const [IRON, HANGER, CUPBOARD] = ['vokra317-dry-iron', 'vokra317-hanger', 'vokra317-cupboard'] as const;
const [NONE, EXTRA, STEAM] = ['vokra317-dry-off', 'vokra317-extra-dry', 'vokra317-steam-on'] as const;

const dryLevels = icons('dryLevel', { 0: NONE, 1: IRON, 2: HANGER, 3: CUPBOARD, 4: EXTRA });
const dryTimes = icons('dryTime', { 0: NONE, 1: 'clock', 2: 'clock', 3: 'clock', 4: 'clock' });

/**
 * Steam levels 2 and 3 are reached only with `withSteamLevels`; without it `washingIcon` answers
 * before the lookup.
 */
const washingIcons: Icons = {
  ...dryLevels,
  ...dryTimes,
  ...icons('dirtyLevel', { 1: 'vokra317-dirty-low', 2: 'vokra317-dirty-mid', 3: 'vokra317-dirty-high' }),
  ...icons('steamLevel', { 0: STEAM, 1: STEAM, 2: 'vokra317-washing-care', 3: 'FabricType' }),
  ...icons('noDrySteam', { 1: NONE }),
};
/**
 * Adds levels 12 to 15 and keeps 0 to 4.
 */
const washerDryerIcons: Icons = {
  ...washingIcons,
  ...icons('dryLevel', { 12: IRON, 13: HANGER, 14: CUPBOARD, 15: EXTRA }),
};
/**
 * Here 13 is the cupboard and 14 the hanger, the reverse of the washer-dryer and kw63 tables.
 * Level 15 is missing because `dryerIcon` answers it before the lookup.
 */
const dryerIcons: Icons = { ...dryLevels, ...dryTimes, ...icons('dryLevel', { 12: IRON, 13: CUPBOARD, 14: HANGER }) };
const rentalDryerIcons: Icons = { ...dryerIcons, ...icons('dryLevel', { 11: EXTRA }) };
const kw63DryerIcons: Icons = { ...dryerIcons, ...icons('dryLevel', { 13: HANGER, 14: CUPBOARD }) };

/** Keyed by option and value: "dryLevel-3". */
export const iconValueMapping = washerDryerIcons;

/** The washing options whose icon tells their value. */
export const iconWithValue: Readonly<Record<string, true | undefined>> = {
  dryLevel: true,
  dryTime: true,
  dirtyLevel: true,
  steamLevel: true,
};

interface ShownOption {
  commandId: string;
  applianceType?: string;
  value?: string | number | null;
  /**
   * The time is then no code from 1 to 4, so the table isn't asked.
   */
  hasDryTimeMM?: boolean;
  withSteamLevels?: boolean;
  isPlovendar?: boolean;
  isWD4k1_4k7?: boolean;
  seriesVersion?: string;
  series?: string;
  dryLevelFixed?: boolean;
}

function dryerIcon({ commandId: id, value, series, seriesVersion, ...shown }: ShownOption) {
  if (id !== 'dryLevel' && id !== 'dryTime') return ApplianceCommandsIcons[id];
  if (id === 'dryTime' && shown.hasDryTimeMM) return 'vokra317-dry';
  if (id === 'dryTime' && shown.dryLevelFixed && isTD529(series)) return 'clock';
  // String() makes 15 and '15' count alike.
  if (id === 'dryLevel' && ['0', '15'].includes(String(value))) return EXTRA;
  const usual = seriesVersion === TumbleDryerSeriesVersion.renta ? rentalDryerIcons : dryerIcons;
  // The series goes before the version: a kw63 or KW5 dryer uses its own table even if it's a
  // `renta`. Level 13 gives the hanger there and the cupboard otherwise.
  return (isKW63(series) || isKW5(series) ? kw63DryerIcons : usual)[`${id}-${value}`] ?? 'vokra317-weather-sunny';
}

function washingIcon({ commandId: id, value, series, ...shown }: ShownOption) {
  const table = shown.isWD4k1_4k7 || isJvPlus(series) || isKW63(series) ? washerDryerIcons : washingIcons;
  // One icon serves whatever the value is.
  if (id === 'noDrySteam') return table['noDrySteam-1'];
  if (!iconWithValue[id]) return ApplianceCommandsIcons[id];
  if (id === 'dryLevel' && shown.isPlovendar) return table['dryLevel-3'];
  if (id === 'dryTime' && shown.hasDryTimeMM) return 'vokra317-weather-sunny';
  // Without separate levels, 2 and 3 don't name a fabric, so they show plain steam.
  if (id === 'steamLevel' && !shown.withSteamLevels && String(value) !== '0') return STEAM;
  // Has no fallback, unlike the dryer's lookup: callers must expect undefined.
  return table[`${id}-${value}`];
}

/** The glyph of an option at its value. */
export const mapCommandIconNames = (shown: ShownOption): GlyphName | undefined =>
  isTD(shown.applianceType) ? dryerIcon(shown) : washingIcon(shown);

export const getIconFromDryTime = (dryTime: string | undefined): GlyphName => (isOn(dryTime) ? 'clock' : NONE);
