import { getWmWdSendCommandPayload } from './getWmWdSendCommandPayload';
import type { Machine } from './model/draft/ProgramDraft';
import type { ProgramCommand } from './model/ProgramCommand';

/** A start, ready to be sent. `minutes` is the duration that the person was told. */
export const payloadOfStart = (
  { appliance, commands }: Machine,
  selected: ProgramCommand,
  minutes: number | undefined,
  options?: Record<string, string> | null,
) => getWmWdSendCommandPayload(selected, 'startProgram', commands, appliance, options, null, undefined, false, minutes);
