import { matchesSearch } from '@/app/core/search';
import { WashingTypes } from '@/appliances/model/durations/WashingTypes';
import { BEST_EFFICIENCY } from '../../model/getEfficiencyLabel';
import type { Bounds, ProgramFilters, RangeFilter } from '../../model/ProgramFilters';
import type { ProgramListEntry } from '../../model/ProgramListEntry';

/** The initial filters, which match every program. */
export const getFilters = (
  washingType: WashingTypes | undefined,
  lowestLoad: number,
  highestLoad: number,
  longestDuration: number,
  highestTemperature: number,
): ProgramFilters => ({
  washingType,
  energyEfficiency: BEST_EFFICIENCY,
  loadCapacity: { defaultValues: { minValue: lowestLoad, maxValue: highestLoad } },
  duration: { defaultValues: { minValue: 0, maxValue: longestDuration } },
  temperature: { defaultValues: { minValue: 0, maxValue: highestTemperature } },
  programIntensity: undefined,
});

const withoutChoice = (range: RangeFilter | undefined) => range && { defaultValues: range.defaultValues };

/** Resets all filters except the washing type. It sets every field, as updates are merged. */
export const liftedFilters = ({
  washingType,
  loadCapacity,
  duration,
  temperature,
}: ProgramFilters): ProgramFilters => ({
  washingType,
  energyEfficiency: BEST_EFFICIENCY,
  loadCapacity: withoutChoice(loadCapacity),
  duration: withoutChoice(duration),
  temperature: withoutChoice(temperature),
  clusters: undefined,
  programIntensity: undefined,
  quickFilter: undefined,
});

/** For the page of filters, which has the kinds of programs in place of the chips above the list. */
export const withChipAsKind = ({ quickFilter, ...filters }: ProgramFilters): ProgramFilters => ({
  ...filters,
  ...(quickFilter && quickFilter !== 'favorite' && { clusters: { selectedClusters: [quickFilter] } }),
  quickFilter: undefined,
});

function movedBounds(range: RangeFilter | undefined): Bounds | undefined {
  const { defaultValues, selectedValues } = range ?? {};
  if (selectedValues?.minValue === undefined || selectedValues.maxValue === undefined) return undefined;
  const isMoved =
    selectedValues.minValue !== defaultValues?.minValue || selectedValues.maxValue !== defaultValues.maxValue;
  return isMoved ? selectedValues : undefined;
}

export const hasTemperatures = (washingType: WashingTypes | '' | undefined) =>
  !!washingType && washingType !== WashingTypes.DRY;

type Test = (entry: ProgramListEntry) => boolean;

/** One predicate per active filter, all of which must hold. Clusters are separate, as matching one is enough there. */
function testsOf(filters: ProgramFilters): Test[] {
  const { washingType, energyEfficiency = BEST_EFFICIENCY, programIntensity } = filters;
  const within = (range: RangeFilter | undefined, read: (entry: ProgramListEntry) => unknown): Test[] => {
    const bounds = movedBounds(range);
    if (!bounds) return [];
    return [(entry) => Number(read(entry)) >= bounds.minValue && Number(read(entry)) <= bounds.maxValue];
  };
  const isEfficient: Test = (entry) => Math.ceil(entry.energyEfficiency ?? 0) > BEST_EFFICIENCY - energyEfficiency;
  const isAsIntense: Test = (entry) => entry.programIntensity === programIntensity;
  return [
    // A rinse has no temperature, which counts as 0.
    ...(hasTemperatures(washingType) ? within(filters.temperature, (entry) => entry.temperature ?? 0) : []),
    ...within(filters.loadCapacity, (entry) => entry.loadCapacity),
    ...within(filters.duration, (entry) => entry.duration),
    ...(energyEfficiency === BEST_EFFICIENCY ? [] : [isEfficient]),
    ...(programIntensity ? [isAsIntense] : []),
  ];
}

export const getFiltersCount = (filters: ProgramFilters): number =>
  testsOf(filters).length + (filters.clusters?.selectedClusters?.length ?? 0);

/** The entries that match the filters. Programs that can't be started from the phone are always left out. */
export function passing(list: readonly ProgramListEntry[], filters: ProgramFilters): ProgramListEntry[] {
  const { washingType, quickFilter } = filters;
  const clusters = filters.clusters?.selectedClusters ?? [];
  const tests: Test[] = [
    ({ isRemoteVisible }) => isRemoteVisible,
    ({ washingTypes }) => !washingType || washingTypes.includes(washingType),
    ({ cluster }) => clusters.length === 0 || clusters.some((name) => cluster.includes(name)),
    ({ cluster, isFavorite }) =>
      !quickFilter || (quickFilter === 'favorite' ? isFavorite : cluster.includes(quickFilter)),
    ...testsOf(filters),
  ];
  return list.filter((entry) => tests.every((test) => test(entry)));
}

/** Searches by name: a favourite by the one that it was given. */
export function getFilteredProgramsList<List extends readonly ProgramListEntry[] | undefined>(
  list: List,
  text: string,
): List | ProgramListEntry[] {
  if (!list?.length || !text) return list;
  return list.filter(
    ({ isRemoteVisible, favouriteName, title }) => isRemoteVisible && matchesSearch(favouriteName || title, text),
  );
}
