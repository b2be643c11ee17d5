/*
 * Loads an appliance's last commands and its last activity, and stores each under its MAC address.
 * A request action leads to the service call, and the response becomes a store action; for a unit
 * of a laundry centre, its own commands are picked out first.
 */
import { requestEpic } from '@/app/frame/requestEpic';
import { httpClients } from '@/services/httpClients';
import { appliancesSlice } from './state/appliancesSlice';

const { actions } = appliancesSlice;
const client = httpClients.appliancesMicroService;

/** The history of a laundry centre comes in records by unit, or all in one list. */
function ofUnit(history: readonly object[], unitName: string): unknown[] {
  // With the unit "WM", `[{ WM: [a] }, { TD: [b] }]` gives `[a]`. If no record has that key, the
  // entries that carry a command themselves are returned, whichever unit they belong to.
  const record = history.find((entry) => Object.hasOwn(entry, unitName)) as Record<string, unknown[]> | undefined;
  return record?.[unitName] ?? history.filter((entry) => 'command' in entry);
}

export const historyEpics = [
  requestEpic('retrieveLastCommands', {
    on: actions.retrieveLastCommands,
    call: (request) => client.retrieveLastCommands(request),
    store: ({ payload: { history } }, { macAddress, unitName, showTolviTasteCommands = false }) => {
      const commands = unitName ? ofUnit(history ?? [], unitName) : history;
      return Array.isArray(commands)
        ? actions.storeLastCommands({ macAddress, commands, showTolviTasteCommands })
        : undefined;
    },
    loader: 'lastCommands',
    loaderStays: 3000,
    failureText: 'error in retrieveLastCommands',
  }),

  requestEpic('retrieveLastActivityEpic', {
    on: actions.retrieveLastActivity,
    call: (macAddress) => client.retrieveLastActivity(macAddress),
    store: ({ payload }, macAddress) => actions.storeLastActivity({ macAddress, lastActivity: payload }),
    failureText: 'error in retrieveLastActivity',
  }),
];
