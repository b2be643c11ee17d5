import type { CommandPayload, SendCommandOrigin } from '@/appliances/model/CommandPayload';

/** A program with plain values, as it goes from a list or a card to its settings. */
export interface CookingCommand extends Partial<CommandPayload> {
  origin?: SendCommandOrigin;
}

export interface SelectedProgram {
  command?: CookingCommand;
}
