import type { ProgramCommand, Values } from '@/programs/engine/model/ProgramCommand';
import { withParameters } from '@/programs/engine/model/ProgramCommand';

/** A laundry or dishwasher program on its way through the questions. */
export interface ProgramStart {
  selected: ProgramCommand;
  /** The duration that the person was told. Without it, it follows from the command. */
  minutes?: number;
  /** The person starts although rain is on its way. */
  badWeather?: boolean;
  /** They have put it off for the rain already, and `delayTime` says for how long. */
  hasPostponed?: boolean;
  /** Leads to the choice of a later time, for the program as the answers so far have left it. */
  postpone?: (isForWeather: boolean, selected: ProgramCommand, minutes: number | undefined) => void;
}

export const withValues = (start: ProgramStart, values: Values): ProgramStart => ({
  ...start,
  selected: withParameters(start.selected, values),
});
