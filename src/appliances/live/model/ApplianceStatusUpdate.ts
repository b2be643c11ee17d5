import type { ShadowParameters } from '../../model/Appliance';
import type { CommandHistory, ListedAppliance } from '../../model/ApplianceSnapshot';
import type { ApplianceTimeoutErrors } from '../../model/ApplianceTimeoutErrors';
import type { Phase } from '../../model/phases/Phase';

/** A status update of one appliance. */
export type ApplianceStatusUpdate = { macAddress: string } & (
  | { status: Phase; error?: never; commandInfo?: never }
  | { error: ApplianceTimeoutErrors; status?: never; commandInfo?: never }
  | { commandInfo: SentCommand; status?: never; error?: never }
);

/** The last command that the cloud knows of, as it was sent. */
export type SentCommand = NonNullable<CommandHistory['command']>;

/** The state of one appliance in a response of the appliances service. */
export interface ApplianceSnapshot extends Pick<ListedAppliance, 'activity' | 'commandHistory' | 'lastConnEvent'> {
  /** "0" on success. */
  resultCode?: string;
  shadow?: { parameters?: ShadowParameters };
}
