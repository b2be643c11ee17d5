import { appliancesSlice } from '../state/appliancesSlice';
import type { HomeRows } from './modulePoints';

type Entry = Record<string, unknown>;

/** The history of an appliance in one list; the two units of a laundry centre come in lists of their own. */
const lastCommandsOf = (history: readonly Entry[]): Entry[] =>
  history.flatMap((entry) => {
    const unitName = ['WM', 'TD'].find((name) => Array.isArray(entry[name]));
    return unitName ? (entry[unitName] as Entry[]).map((command) => ({ ...command, unitName })) : [{ ...entry }];
  });

export const homeRows = {
  history: {
    module: 'applianceHistory',
    store(byMac: Record<string, { history?: Entry[] }>) {
      const commands = Object.entries(byMac).flatMap(([macAddress, { history }]) => {
        const own = Array.isArray(history) ? lastCommandsOf(history) : [];
        return own.length > 0 ? [[macAddress, own] as const] : [];
      });
      return commands.length > 0 && appliancesSlice.actions.storeAllLastCommands(Object.fromEntries(commands));
    },
  },
} satisfies HomeRows;
