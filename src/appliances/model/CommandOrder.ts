import type { Appliance, ShadowParameters } from './Appliance';
import type { CommandDefinition } from './ApplianceCommands';
import type { CommandName, SendCommandOrigin, SendCommandRequest } from './CommandPayload';
import type { Choices } from './commandValues';
import type { LaundryUnit } from './laundryUnits';

/** The data to build a command from. */
export interface CommandOrder {
  appliance: Pick<Appliance, 'macAddress' | 'applianceTypeName'>;
  commandName: CommandName;
  /** The program, or the other command, in the appliance's dictionary. */
  definition: CommandDefinition | undefined;
  /** The values that the person has chosen; `null` leaves a parameter out. */
  choices?: Choices;
  ancillaryChoices?: Choices;
  /** The appliance's current status, for commands that send unchanged values too. */
  ownValues?: ShadowParameters;
  /** The unit of a laundry centre that is meant. */
  unit?: LaundryUnit | '';
  /** The options of the appliance's type. */
  options?: Record<string, string> | null;
  programName?: string;
  /** The program's title as the person reads it. */
  prStr?: string;
  origin?: SendCommandOrigin;
  recipeId?: string;
}

/** The options of a control for its command. The rest comes from the store. */
export interface CommandDetails extends Partial<
  Omit<CommandOrder, 'appliance' | 'commandName' | 'options' | 'ownValues'>
> {
  /** Parameters without a chosen value are sent with the appliance's own value instead of their default. */
  keepsOwnValues?: boolean;
  /** For product analytics. */
  context?: Omit<SendCommandRequest, 'commandName' | 'sendCommandPayload' | 'applianceMacAddress'>;
}
