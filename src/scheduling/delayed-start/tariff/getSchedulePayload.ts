/*
 * Turns a suggested start into the run for the selected program, and into the request that
 * schedules it. Both exported functions take the delay from the same calculation, so with an equal
 * `now` the times on the screen and the delay in the request agree. A missing command and an error
 * both give undefined, so a caller has to check the payload before sending it.
 */
import type { Moment } from '@/app/core/dates';
import { logger } from '@/app/core/logger';
import type { Appliance } from '@/appliances/model/Appliance';
import type { ApplianceCommands } from '@/appliances/model/ApplianceCommands';
import type { SendCommandRequest } from '@/appliances/model/CommandPayload';
import { toProgramCommand } from '@/programs/engine/model/commands/toProgramCommand';
import { cycleOf } from '@/programs/engine/model/draft/ProgramDraft';
import type { CommandSource } from '@/programs/engine/model/ProgramCommand';
import { delayedRequest } from '../delayedRequest';
import { runFrom, timingOf, type Run } from '../model/timing';

interface TariffStart {
  selectedCommand: CommandSource | null | undefined;
  suggestedTime: Moment;
  /** Minutes. */
  cycleDuration?: number;
  activeAppliance: Appliance;
  applianceCommands: ApplianceCommands;
  currentApplianceOptions?: Record<string, string> | null;
}

/** The actual start and end for a suggestion. Show these times, not the suggested ones. */
export function getScheduleRun(start: TariffStart, now = Date.now()): Run {
  // The payload is refused earlier when no command is selected, but a direct caller may ask for a
  // run without one, hence the optional access below.
  const { selectedCommand, suggestedTime, cycleDuration, activeAppliance: appliance, applianceCommands } = start;
  const { type, program } = cycleOf(
    { appliance, commands: applianceCommands },
    selectedCommand?.command?.programName ?? '',
  );
  return runFrom(timingOf(type, appliance.series, program, cycleDuration), suggestedTime, now);
}

/** The payload for `sendApplianceCommand`. The delay counts from now, so build it only when it's sent. */
export function getSchedulePayload(start: TariffStart, now = Date.now()): SendCommandRequest | undefined {
  const { selectedCommand, cycleDuration, activeAppliance, applianceCommands, currentApplianceOptions } = start;
  if (!selectedCommand) return undefined;
  // getScheduleRun is called inside the try as well, so an error in finding the program or its
  // timing is logged too, and doesn't reach the caller.
  try {
    return delayedRequest(
      { appliance: activeAppliance, commands: applianceCommands },
      toProgramCommand(selectedCommand),
      { delayTime: getScheduleRun(start, now).delayTime, reason: 'smartTariff', duration: cycleDuration },
      currentApplianceOptions,
    );
  } catch (error) {
    logger.warn('getSchedulePayload error', error);
    return undefined;
  }
}
