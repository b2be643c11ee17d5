import { getWmWdSendCommandPayload } from './getWmWdSendCommandPayload';
import type { Machine } from './model/draft/ProgramDraft';
import type { ProgramCommand } from './model/ProgramCommand';

/** The payload of a start command. `minutes` is the duration that the app has shown. */
export const payloadOfStart = (
  { appliance, commands }: Machine,
  selected: ProgramCommand,
  minutes: number | undefined,
  options?: Record<string, string> | null,
) => getWmWdSendCommandPayload(selected, 'startProgram', commands, appliance, options, null, undefined, false, minutes);
