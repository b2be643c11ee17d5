import { withoutUnit } from '@/appliances/model/laundryUnits';
import { isOn } from '../../../engine/model/values';
import { paramsChanged } from '../../../model/paramsChanged';
import type { ProgramListEntry } from '../../../model/ProgramListEntry';
import { OPTION_SLOTS, STAR_SETTINGS, type StarCycle } from './getStarCycle';

/** The option behind each slot, which depends on the type of appliance: `{ opt1: 'prewash' }`. */
type Options = Readonly<Record<string, string | undefined>>;
type Values = Readonly<Record<string, string | undefined>>;

/** Each slot with the parameter that it holds. */
const slotsOf = (options: Options) => [
  ...STAR_SETTINGS.map((slot) => ({ slot, name: slot })),
  ...OPTION_SLOTS.flatMap((slot) => (options[slot] ? [{ slot, name: options[slot] }] : [])),
];

export const starParameterNames = (options: Options): string[] => slotsOf(options).map(({ name }) => name);

/** A command in the form that the appliance stores. Every slot gets a value, to overwrite the previous star cycle. */
export function toStarCycle(command: { programName: string; parameters: Values }, options: Options): StarCycle {
  const values = withoutUnit(command.parameters);
  const slots = slotsOf(options).map(({ slot, name }) => [slot, values[name] || '0']);
  return { prStr: command.programName, ...Object.fromEntries(slots) };
}

export function starParameters(star: StarCycle, options: Options): Record<string, string> {
  const values = slotsOf(options).flatMap(({ slot, name }) => (star[slot] === undefined ? [] : [[name, star[slot]]]));
  return Object.fromEntries(values);
}

/** The settings by which a star cycle is sent: `{ tempFav: '40' }`. */
export const starSettings = (star: StarCycle): Record<string, string> =>
  Object.fromEntries(Object.entries(star).map(([slot, value]) => [`${slot}Fav`, value]));

export interface StarSelection {
  id?: string;
  programName: string;
  favouriteName?: string;
}

/** The appliance can't store minutes of drying: its star cycle would end with wet laundry. */
function driesByClock({ command }: ProgramListEntry) {
  const { dryLevel, dryTimeMM } = withoutUnit(command.parameters);
  return isOn(dryTimeMM) && !isOn(dryLevel);
}

/**
 * The star cycle's entry in the list. The appliance stores only values and no name, so a favourite is recognized by
 * equal values. Where several entries have these values, the one that the person has chosen is taken.
 */
export function starEntryOf(
  list: readonly ProgramListEntry[],
  star: StarCycle,
  options: Options,
  chosen?: StarSelection,
) {
  const entries = list.filter(({ key }) => key === star.prStr);
  const isAllowed = ({ favoriteId }: ProgramListEntry) =>
    !chosen || chosen.programName !== star.prStr || chosen.id === favoriteId;
  const isSame = (entry: ProgramListEntry) =>
    !driesByClock(entry) && !paramsChanged(toStarCycle(entry.command, options), star);
  return (
    entries.find((entry) => entry.isFavorite && isAllowed(entry) && isSame(entry)) ??
    entries.find(({ isFavorite }) => !isFavorite)
  );
}
