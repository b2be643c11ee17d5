import type { Appliance, ShadowParameters } from './Appliance';
import type { CommandDefinition } from './ApplianceCommands';
import type { CommandName, SendCommandOrigin, SendCommandRequest } from './CommandPayload';
import type { Choices } from './commandValues';

/** What a command is built from. */
export interface CommandOrder {
  appliance: Pick<Appliance, 'macAddress' | 'applianceTypeName'>;
  commandName: CommandName;
  /** The program, or the other command, in the appliance's dictionary. */
  definition: CommandDefinition | undefined;
  /** What the person chose; `null` leaves a parameter out. */
  choices?: Choices;
  ancillaryChoices?: Choices;
  /** The appliance's status, where the command keeps what nobody changed. */
  ownValues?: ShadowParameters;
  /** The options of the appliance's type. */
  options?: Record<string, string> | null;
  programName?: string;
  /** The program's title as the person reads it. */
  prStr?: string;
  origin?: SendCommandOrigin;
  recipeId?: string;
}

/** What a control says of a command. The store knows the rest. */
export interface CommandDetails extends Partial<
  Omit<CommandOrder, 'appliance' | 'commandName' | 'options' | 'ownValues'>
> {
  /** Parameters that nobody has chosen are sent as the appliance reports them, and not with their defaults. */
  keepsOwnValues?: boolean;
  /** For product analytics. */
  context?: Omit<SendCommandRequest, 'commandName' | 'sendCommandPayload' | 'applianceMacAddress'>;
}
