import type { ProgramCommand, Values } from '@/programs/engine/model/ProgramCommand';
import { withParameters } from '@/programs/engine/model/ProgramCommand';

/** A laundry or dishwasher program on its way through the questions. */
export interface ProgramStart {
  selected: ProgramCommand;
  /** The duration that the app has shown. By default it's computed from the command. */
  minutes?: number;
  /** The person has chosen to start although rain is forecast. */
  badWeather?: boolean;
  /** The start has already been delayed because of rain, by `delayTime`. */
  hasPostponed?: boolean;
  /** Opens the screen for choosing a later start, with the changes that the answers so far have made. */
  postpone?: (isForWeather: boolean, selected: ProgramCommand, minutes: number | undefined) => void;
}

export const withValues = (start: ProgramStart, values: Values): ProgramStart => ({
  ...start,
  selected: withParameters(start.selected, values),
});
