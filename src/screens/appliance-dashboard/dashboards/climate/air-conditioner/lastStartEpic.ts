import { defineEpic } from '@/app/core/defineEpic';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';

const { actions, selectors } = appliancesSlice;

/** A start joins a unit's history at once: its power button and its card go by that, whatever is sent after it. */
export const lastStartEpic = defineEpic(
  'keepLastAcStart',
  actions.commandAccepted,
  'sideBySide',
  ({ payload }, state) => {
    const { macAddress, command } = payload;
    if (command.applianceType !== 'AC' || command.commandName !== 'startProgram') return [];
    const commands = [
      { command, timestampAccepted: command.timestamp },
      ...(selectors.getLastCommandsOf(state, macAddress) ?? []),
    ];
    return [actions.storeLastCommands({ macAddress, commands })];
  },
);
