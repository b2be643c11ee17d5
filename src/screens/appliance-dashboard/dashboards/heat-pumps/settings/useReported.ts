/*
 * Reads named parameters from the active heat pump's last shadow as plain strings, which the
 * settings pages use as their saved values.
 */
import type { SettingValues } from '@/_shared/blocks/settings-page/model/DraftRow';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import type { ParameterName } from '@/appliances/model/ParameterName';
import { holidayOf } from './model/holidayMode';

/** The values that the active heat pump reports; empty if they are missing. */
export const useReported = <Name extends ParameterName>(names: readonly Name[]): SettingValues<Name> =>
  useFromAppliance((pump) => {
    const reported = pump?.lastShadow?.parameters;
    // Object.fromEntries loses the exact names, so the cast restores them; each name gets an
    // entry, even if nothing is reported.
    return Object.fromEntries(names.map((name) => [name, reported?.[name]?.parNewVal ?? ''])) as Record<Name, string>;
  });

export const useEcoMode = () => useReported(['ecoMode', 'startTimeEcoMode', 'endTimeEcoMode']);

/**
 * Missing dates also give a holiday that is off, because '' sorts before today.
 */
export const useHolidayMode = () =>
  holidayOf(useReported(['holidayMode', 'startTimeHolidayMode', 'endTimeHolidayMode']));
