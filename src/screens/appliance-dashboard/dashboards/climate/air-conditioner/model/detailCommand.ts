import { SendCommandOrigin } from '@/appliances/model/CommandPayload';
import type { SmartGridOptions } from '@/services/configuration/model/Configuration';
import type { AirConditionerSchedule, GroupSchedule } from '@/services/model/records/schedules';
import type { AcProgram } from './AcProgram';

interface Sources {
  /** Undefined while the plan is off. */
  smartGrid: SmartGridOptions | undefined;
  isRunning: boolean;
  nextSchedule: AirConditionerSchedule | null;
  nextGroupSchedule: GroupSchedule | null;
  /** The start command of the unit's own history with this program. */
  programOf: (programName: string) => AcProgram | undefined;
  /** The program that the unit runs or has run last. */
  current: AcProgram | undefined;
}

function ofSchedule({ setupStart, scheduledProgram: programName }: AirConditionerSchedule): AcProgram {
  const favouriteName = setupStart?.favouriteName;
  const attributes = { ...setupStart?.attributes, ...(favouriteName && { origin: SendCommandOrigin.FavoriteProgram }) };
  return { command: { ...setupStart, attributes, programName }, favouriteName };
}

function ofGroupSchedule({ command }: GroupSchedule, programOf: Sources['programOf']): AcProgram | undefined {
  const { programName = '', ...ofGroup } = command ?? {};
  const own = programOf(programName);
  return own && { ...own, command: { ...own.command, parameters: { ...own.command?.parameters, ...ofGroup } } };
}

/**
 * The program to show on the dashboard: that of the energy plan, the next scheduled one while the unit is off, or the
 * unit's own.
 */
export function detailCommand(sources: Sources): AcProgram | undefined {
  const { smartGrid, isRunning, nextSchedule, nextGroupSchedule } = sources;
  if (smartGrid) {
    const { setupStart, scheduledProgram } = smartGrid.scheduledCommand ?? {};
    return { command: { ...setupStart, programName: scheduledProgram } };
  }
  if (isRunning) return sources.current;
  if (nextGroupSchedule) return ofGroupSchedule(nextGroupSchedule, sources.programOf);
  return nextSchedule ? ofSchedule(nextSchedule) : sources.current;
}
