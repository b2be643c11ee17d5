import { isSameValue } from '@/appliances/model/isSameValue';
import type { WCSection } from './zones';
import type { LastCommand } from './winePrograms';

interface SentProgram extends LastCommand {
  /** The zone's target temperature once the cellar has taken the command, if that was chosen with it. */
  celsius?: string;
  /** What counts if it never takes it. */
  former?: LastCommand;
}

/** The last command to each of a cellar's zones, stored on the phone. */
export type LastPrograms = Partial<Record<WCSection, SentProgram>>;

/** The last command that a zone with this target temperature has taken. */
export const takenCommand = (last: SentProgram | undefined, target: string | undefined): LastCommand | undefined =>
  last?.celsius === undefined || isSameValue(target, last.celsius) ? last : last.former;
