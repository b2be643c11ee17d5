import type { CommandPayload } from './CommandPayload';

type Start = Pick<Partial<CommandPayload>, 'parameters' | 'ancillaryParameters'>;

/** Whether a start preheats the oven. A program started with its defaults only has a note beside its parameters. */
export const preheats = ({ parameters, ancillaryParameters }: Start) =>
  Number(parameters?.preheatStatus ?? ancillaryParameters?.preheatStatus) > 0;
