/*
 * Builds the filter controls from the programs on offer and from the filters already chosen.
 * Nothing is stored here: each control reads its value from filters and reports only its own key
 * through onChange, so the owner has to merge the change into the rest. Chosen values are added to
 * the choices, because a selected chip that disappeared could no longer be deselected.
 */
import { ChipGroup } from '@/_shared/blocks/filter-page/ChipGroup';
import { hoursAndMinutes } from '@/app/core/durations';
import { translate } from '@/app/core/translate';
import { temperatureText, withUnit } from '@/app/core/units';
import { BEST_EFFICIENCY, getEfficiencyLabel } from '../../model/getEfficiencyLabel';
import type { ProgramFilters } from '../../model/ProgramFilters';
import type { ProgramListEntry } from '../../model/ProgramListEntry';
import { getClustersName } from '../model/clusters';
import { hasTemperatures } from '../model/filterRules';
import { RangeFilterRow } from './RangeFilterRow';

interface FilteringProps {
  /** All programs of the washing type. Only filters in which they differ are offered. */
  programs: readonly ProgramListEntry[];
  filters: ProgramFilters;
  onChange: (changes: ProgramFilters) => void;
}

/**
 * Each name is a key of ProgramFilters, which both reads the range and names the change. The text
 * functions format the values for display.
 */
const ranges = [
  { name: 'duration', title: 'PROGRAM_LIST.DURATION', step: 5, text: hoursAndMinutes },
  { name: 'temperature', title: 'PROGRAM_LIST.TEMPERATURE', step: 5, text: (value: number) => temperatureText(value) },
  { name: 'loadCapacity', title: 'PROGRAM_LIST.LOAD', step: 0.5, text: (value: number) => withUnit(value, 'kg', 1) },
] as const;

/**
 * The lowest levels that can be asked for. The filter stores them reversed, as BEST_EFFICIENCY + 1
 * - least: level 3 becomes BEST_EFFICIENCY - 2 and level 5 becomes BEST_EFFICIENCY - 4. Level 1
 * would give BEST_EFFICIENCY itself, which stands for no filter.
 */
const LEAST_EFFICIENCIES = [3, 4, 5];

/**
 * Sorting keeps the chips in the same order, whatever the order of the programs.
 */
const distinct = (values: readonly string[]) => [...new Set(values)].sort();

/** The sections of the filter page. For energy and for dirt only one chip can be selected at a time. */
export function Filtering({ programs, filters, onChange }: FilteringProps) {
  // A missing efficiency and BEST_EFFICIENCY mean the same, so no chip is selected for either.
  // Deselecting the chip writes BEST_EFFICIENCY back.
  const { energyEfficiency = BEST_EFFICIENCY, programIntensity } = filters;
  const chosenClusters = filters.clusters?.selectedClusters ?? [];
  const clusters = distinct([...programs.flatMap(({ cluster }) => cluster), ...chosenClusters]);
  // The filters are treated like one more program here. Programs with 1, 2 and 2 and a filter of 3
  // give 1, 2 and 3, and entries without a level add nothing.
  const intensities = distinct([...programs, filters].flatMap((each) => each.programIntensity ?? []));
  // Where only one chip may be selected, at(-1) takes the last of the reported values and drops
  // the others. An empty selection gives undefined, which clears the level of dirt. That section
  // is hidden if there is at most one level and none is chosen.
  return (
    <>
      <ChipGroup
        title={translate('PROGRAM_LIST.KIND')}
        choices={clusters.map((value) => ({ value, label: getClustersName(value) }))}
        values={chosenClusters}
        onChange={(selectedClusters) => onChange({ clusters: { selectedClusters } })}
      />
      <ChipGroup
        title={translate('PROGRAM_LIST.LEAST_EFFICIENCY')}
        choices={LEAST_EFFICIENCIES.map((least) => ({
          value: BEST_EFFICIENCY + 1 - least,
          label: translate(getEfficiencyLabel(least) ?? ''),
        }))}
        values={energyEfficiency === BEST_EFFICIENCY ? [] : [energyEfficiency]}
        onChange={(values) => onChange({ energyEfficiency: values.at(-1) ?? BEST_EFFICIENCY })}
      />
      {(intensities.length > 1 || !!programIntensity) && (
        <ChipGroup
          title={translate('PROGRAM_LIST.DIRT')}
          choices={intensities.map((value) => ({ value, label: translate(`PROGRAM_LIST.DIRT_LEVEL.${value}`) }))}
          values={programIntensity ? [programIntensity] : []}
          onChange={(values) => onChange({ programIntensity: values.at(-1) })}
        />
      )}
      {ranges
        .filter(({ name }) => name !== 'temperature' || hasTemperatures(filters.washingType))
        .map(({ name, title, ...row }) => (
          <RangeFilterRow
            key={name}
            {...row}
            title={translate(title)}
            range={filters[name]}
            onChange={(range) => onChange({ [name]: range })}
          />
        ))}
    </>
  );
}
