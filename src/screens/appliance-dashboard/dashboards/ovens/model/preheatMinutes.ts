import { numberOf } from '@/app/core/units';
import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';

/** The preheating time that is part of the program's duration, for ovens that are preheated manually. */
export const preheatMinutes = (
  program: CommandDefinition | undefined,
  preheatStatus: string | undefined,
  hasManualPreheat: boolean | undefined,
) =>
  hasManualPreheat && Number(preheatStatus) > 0
    ? (numberOf(program?.ancillaryParameters?.preheatTime?.fixedValue) ?? 0)
    : 0;
