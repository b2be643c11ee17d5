import { numberOf } from '@/app/core/units';
import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';

/** What an oven that is preheated by the clock takes from a program's time before the food goes in. */
export const preheatMinutes = (
  program: CommandDefinition | undefined,
  preheatStatus: string | undefined,
  hasManualPreheat: boolean | undefined,
) =>
  hasManualPreheat && Number(preheatStatus) > 0
    ? (numberOf(program?.ancillaryParameters?.preheatTime?.fixedValue) ?? 0)
    : 0;
