/*
 * Prepares the list page: builds the programs, settles on a washing type that the unit offers, and
 * measures the listed programs to get the bounds of the sliders. Earlier choices are then carried
 * over into the new filters. The programs are returned unfiltered, so the caller still has to
 * apply the filters and the unit.
 */
import type { ProgramFilters, RangeFilter } from '../../model/ProgramFilters';
import type { ProgramListEntry } from '../../model/ProgramListEntry';
import { buildProgramList, filterProgramsByUnit, washingTypesIn, type ListSources } from './buildProgramList';
import { getFilters, passing } from './filterRules';

/**
 * Drops what isn't a number, such as a missing temperature or a dishwasher's "FULL".
 */
const figures = (list: readonly ProgramListEntry[], field: 'loadCapacity' | 'duration' | 'temperature') =>
  list.map((entry) => Number(entry[field])).filter(Number.isFinite);

/** Keeps the chosen range, limited to the bounds of the new list. */
function keepingChoice(fresh: RangeFilter | undefined, before: RangeFilter | undefined): RangeFilter | undefined {
  if (!fresh || !before?.selectedValues) return fresh;
  const { selectedValues: chosen, defaultValues: whole } = before;
  const { minValue: lowest, maxValue: highest } = fresh.defaultValues;
  // An end left at the old bound moves to the new one; a moved end is clamped. With old bounds 0
  // to 9, a choice of 7 to 9 and a new maximum of 6, both ends become 6.
  const end = (name: keyof typeof chosen) =>
    chosen[name] === whole[name] ? fresh.defaultValues[name] : Math.min(Math.max(chosen[name], lowest), highest);
  return { ...fresh, selectedValues: { minValue: end('minValue'), maxValue: end('maxValue') } };
}

interface PageWish {
  filters: ProgramFilters;
  unitName?: string;
}

/** The programs of the selected washing type, or of the first available one, and filters with matching ranges. */
export function programsPage(sources: ListSources, { filters: before, unitName }: PageWish) {
  const rawPrograms = buildProgramList(sources, before.washingType);
  const ofUnit = filterProgramsByUnit(rawPrograms, unitName);
  const offered = washingTypesIn(ofUnit);
  const washingType = offered.find((type) => type === before.washingType) ?? offered[0] ?? before.washingType;

  const listed = passing(ofUnit, { washingType });
  const loads = figures(listed, 'loadCapacity');
  // The 0 keeps an empty list from giving an infinite bound; the minimum below starts from this
  // value for the same reason.
  const highestLoad = Math.max(0, ...loads);
  const fresh = getFilters(
    washingType,
    Math.min(highestLoad, ...loads),
    highestLoad,
    Math.max(0, ...figures(listed, 'duration')),
    Math.max(0, ...figures(listed, 'temperature')),
  );
  const { energyEfficiency = fresh.energyEfficiency, clusters, programIntensity, quickFilter } = before;
  const filters: ProgramFilters = {
    ...fresh,
    energyEfficiency,
    clusters,
    programIntensity,
    quickFilter,
    loadCapacity: keepingChoice(fresh.loadCapacity, before.loadCapacity),
    duration: keepingChoice(fresh.duration, before.duration),
    temperature: keepingChoice(fresh.temperature, before.temperature),
  };
  return { rawPrograms, filters };
}
