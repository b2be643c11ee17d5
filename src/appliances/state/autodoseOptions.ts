import { createSelector } from '@reduxjs/toolkit';
import type { AppState } from '@/app/core/AppState';
import { externalLabel, getMultiTankOptions } from '../model/autodoseTanks';
import { CommandParameterKey } from '../model/CommandParameterKey';
import { autodoseOptions, doseOption, type ParameterOption } from '../model/parameterOptions';
import { configSlice } from '@/services/configuration/state/configSlice';
import { appliancesSlice } from './appliancesSlice';

type DoseArguments = [
  key: string,
  values: readonly (string | number)[] | undefined,
  current?: unknown,
  isMultiTank?: boolean,
  liquid?: string,
];

/** Some appliances still list the value 40 besides its replacement. The level names contain only one of them. */
const withoutReplaced = (values: readonly (string | number)[]) =>
  values.some((value) => Number(value) > 40 && Number(value) <= 70)
    ? values.filter((value) => Number(value) !== 40)
    : values;

/** Combines level names and values by their index. */
const namedLevels = (levels: readonly string[], values: readonly (string | number)[], current: unknown) =>
  withoutReplaced(values)
    .slice(0, levels.length)
    .map((value, index) => {
      const level = levels[index]!.toUpperCase();
      return doseOption(level, {
        value: String(value),
        isSelected: String(value) === String(current),
        additionalInfo: { externalLabel: externalLabel(level) },
      });
    });

/** How much the active appliance may dose by itself: the levels that the configuration names for its series. */
export const getDoseOptions = createSelector(
  [
    configSlice.selectors.getAutodoseConfiguration,
    (state: AppState) => appliancesSlice.selectors.getActiveAppliance(state)?.series,
  ],
  (configuration, series) =>
    (...[key, values, current = null, isMultiTank = false, liquid = 'D']: DoseArguments): ParameterOption[] => {
      const kind = key === CommandParameterKey.detergentPercent ? 'detergent' : 'softener';
      const levels = series && configuration[kind]?.[series];
      if (!levels || !values?.length) return autodoseOptions();
      return isMultiTank ? getMultiTankOptions(levels, values, current, liquid) : namedLevels(levels, values, current);
    },
);
