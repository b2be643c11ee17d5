import type { AppState } from '@/app/core/AppState';
import { MINUTE_MS } from '@/app/core/durations';
import type { CommandHistory } from '@/appliances/model/ApplianceSnapshot';
import { newestFirst, sentAt } from '@/appliances/model/newestFirst';
import {
  getActiveApplianceLastCommands,
  getActiveApplianceLastCommandsIncludingTolvitaste,
} from '@/appliances/state/activeAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { programsSlice } from '@/programs/state/programsSlice';
import { isStart, type CookingCommand } from '../model/CookingCommand';

/**
 * The last start command of the active appliance. Searches the histories too, as this phone's last command may be a
 * pause, and another phone may have started a program since. One that was sent before `after` doesn't count.
 */
export function getNewestStart(state: AppState, after?: number): CookingCommand | undefined {
  const macAddress = appliancesSlice.selectors.getActiveApplianceId(state) ?? '';
  const histories = [
    getActiveApplianceLastCommands(state),
    getActiveApplianceLastCommandsIncludingTolvitaste(state),
  ] as ((CommandHistory | null)[] | undefined)[];
  const starts = [
    { command: programsSlice.selectors.getLastCommandsSent(state)[macAddress] },
    ...histories.flatMap((history = []) => history),
  ].flatMap((entry) => (entry?.command && isStart(entry.command) ? [entry] : []));
  const [newest] = newestFirst(starts);
  const sent = newest && sentAt(newest);
  return sent && after && sent + MINUTE_MS < after ? undefined : newest?.command;
}
