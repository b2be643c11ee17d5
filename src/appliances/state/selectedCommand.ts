import { createSelector } from '@reduxjs/toolkit';
import type { AppState } from '@/app/core/AppState';
import { isAutodoseMultiTankParam } from '../model/autodoseTanks';
import { CommandParameterKey } from '../model/CommandParameterKey';
import { isAC } from '../model/ApplianceType';
import { SendCommandOrigin } from '../model/CommandPayload';
import {
  getActiveApplianceLastShadowParameters,
  getActiveApplianceType,
  getSettingsSetParameters,
  getStartProgram,
} from './activeAppliance';
import { getDoseOptions } from './autodoseOptions';
import { selectedCommandSlice, type SelectedCommand } from './selectedCommandSlice';

export const { getSelectedCommand } = selectedCommandSlice.selectors;
export const activeApplianceSelectedCommand = getSelectedCommand;

/** A parameter of the selected program as its detail screen shows it. */
export interface ParameterEntry {
  value?: string | number | boolean | null;
  cluster?: string;
  isVisible?: boolean;
  order?: number;
  /** "custom" entries are drawn by the screen itself. */
  model?: string;
  options?: readonly unknown[];
  dictionaryParameter?: { enumValues?: readonly (string | number)[] } | null;
}

export type KeyedParameterEntry = ParameterEntry & { key: string };

const getParametersUIScreen = (state: AppState) =>
  getSelectedCommand(state)?.command?.parametersUIScreen as Record<string, ParameterEntry> | undefined;

export const getNewSelectedCommandAncillaries = (state: AppState) =>
  getSelectedCommand(state)?.command?.ancillaryParameters;

/** Whether a command, sent or selected, comes from a favourite. */
export function isFavouriteType(selected: SelectedCommand | null | undefined): boolean {
  const { origin, attributes, command } = { ...selected } as Record<string, any>;
  return [origin, attributes?.origin, command?.origin, command?.attributes?.origin].includes(
    SendCommandOrigin.FavoriteProgram,
  );
}

/** The selected program's parameters by name, without those that the screen draws itself. */
export const getNewSelectedCommandParameters = createSelector(
  [getParametersUIScreen],
  (entries) => entries && Object.fromEntries(Object.entries(entries).filter(([, { model }]) => model !== 'custom')),
);

/** The same as texts by name. */
export const getNewSelectedCommandParametersFlat = createSelector(
  [getNewSelectedCommandParameters],
  (entries) =>
    entries && Object.fromEntries(Object.entries(entries).map(([key, { value }]) => [key, String(value ?? '')])),
);

const getVisibleEntries = createSelector([getParametersUIScreen], (entries) =>
  Object.entries(entries ?? {}).flatMap(([key, entry]) => (entry.isVisible ? [{ ...entry, key }] : [])),
);

const dosed = new Set<string>([CommandParameterKey.detergentPercent, CommandParameterKey.softenerPercent]);

/** The visible parameters of one group, in their order. What is dosed offers the levels of the appliance's series. */
export const getNewSelectedCommandParametersByCluster = (cluster: string) =>
  createSelector([getVisibleEntries, getDoseOptions], (entries, doseOptions): KeyedParameterEntry[] =>
    entries
      .filter((entry) => entry.cluster === cluster)
      .sort((a, b) => (a.order ?? 1) - (b.order ?? 1))
      .map((entry) => {
        const isTank = isAutodoseMultiTankParam(entry.key);
        if (cluster !== 'autodose' || !(isTank || dosed.has(entry.key))) return entry;
        const values = entry.dictionaryParameter?.enumValues ?? [];
        return { ...entry, options: doseOptions(entry.key, values, entry.value, isTank) };
      }),
  );

/** The visible parameters with these keys. */
export const getNewSelectedCommandParametersByDependencies = (keys: readonly string[]) =>
  createSelector(
    [getParametersUIScreen, getVisibleEntries],
    (all, entries): KeyedParameterEntry[] | undefined => all && entries.filter(({ key }) => keys.includes(key)),
  );

/** A refrigerating cabinet whose two operation modes can be set. */
export function getHasCabinetSettings(state: AppState): boolean {
  const parameters = getSettingsSetParameters(state)?.parameters;
  return Boolean(parameters?.operationModeRefrigerating && parameters.operationModeFreezing);
}

/** Fans alone, without cooling or heating. */
const FAN_MODES = new Set<string | undefined>(['5', '6']);

export const isFanMode = (state: AppState): boolean =>
  isAC(getActiveApplianceType(state)) &&
  FAN_MODES.has(getActiveApplianceLastShadowParameters(state)?.machMode?.parNewVal);

export function getAirConditionerMaxTemperature(state: AppState): string | number | null {
  if (!isAC(getActiveApplianceType(state))) return null;
  const commands = [getSettingsSetParameters(state), ...Object.values(getStartProgram(state) ?? {})];
  return commands.map((command) => command?.parameters?.tempSel?.maximumValue).find((value) => value != null) ?? null;
}
