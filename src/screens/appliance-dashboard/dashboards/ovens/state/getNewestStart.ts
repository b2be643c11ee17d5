import type { AppState } from '@/app/core/AppState';
import { MINUTE_MS } from '@/app/core/durations';
import { timeOf } from '@/app/core/timeOf';
import type { CommandHistory } from '@/appliances/model/ApplianceSnapshot';
import {
  getActiveApplianceLastCommands,
  getActiveApplianceLastCommandsIncludingTolvitaste,
} from '@/appliances/state/activeAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { programsSlice } from '@/programs/state/programsSlice';
import { isStart, type CookingCommand } from '../model/CookingCommand';

/**
 * When a start was sent. A history may only tell when the cloud accepted it, up to a minute later: this phone's own
 * command, which has more than its copy in the history, still comes first.
 */
const startOf = ({ command, timestampAccepted }: CommandHistory) =>
  timeOf(command?.timestamp) || timeOf(timestampAccepted) - MINUTE_MS || 0;

/**
 * The last start command of the active appliance. Searches the histories too, as this phone's last command may be a
 * pause, and another phone may have started a program since.
 */
export function getNewestStart(state: AppState): CookingCommand | undefined {
  const macAddress = appliancesSlice.selectors.getActiveApplianceId(state) ?? '';
  const histories = [
    getActiveApplianceLastCommands(state),
    getActiveApplianceLastCommandsIncludingTolvitaste(state),
  ] as ((CommandHistory | null)[] | undefined)[];
  return [
    { command: programsSlice.selectors.getLastCommandsSent(state)[macAddress] },
    ...histories.flatMap((history = []) => history),
  ]
    .flatMap((entry) => (entry?.command && isStart(entry.command) ? [entry] : []))
    .sort((one, other) => startOf(other) - startOf(one))[0]?.command;
}
