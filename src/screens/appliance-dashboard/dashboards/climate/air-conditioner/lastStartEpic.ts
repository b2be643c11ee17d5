import { defineEpic } from '@/app/core/defineEpic';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';

const { actions, selectors } = appliancesSlice;

/**
 * Adds a start to the unit's history at once. The power button and the home's card need the last start, whatever was
 * sent after it.
 */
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
