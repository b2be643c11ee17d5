import { appliancesSlice } from '../state/appliancesSlice';
import { lastCommandsOf } from './model/lastCommandsOf';
import type { HomeRows } from './modulePoints';

export const homeRows = {
  history: {
    module: 'applianceHistory',
    store(byMac: Record<string, { history?: Record<string, unknown>[] }>) {
      const commands = Object.entries(byMac).flatMap(([macAddress, { history }]) => {
        const own = Array.isArray(history) ? lastCommandsOf(history) : [];
        return own.length > 0 ? [[macAddress, own] as const] : [];
      });
      return commands.length > 0 && appliancesSlice.actions.storeAllLastCommands(Object.fromEntries(commands));
    },
  },
} satisfies HomeRows;
