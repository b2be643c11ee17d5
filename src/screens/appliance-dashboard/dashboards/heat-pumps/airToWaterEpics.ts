/*
 * Connects heat pump actions to two services and puts the results into the store. Schedules go
 * through the cron service; rooms, zones, categories and the error log go through the
 * configuration service. Changed and deleted schedules are first patched in the store if their
 * heat pump is open, and then read again, so the store doesn't have to wait for the reread. The
 * last group keeps suspended schedules in personal storage, separately for each heat pump, and
 * brings them back when the state turns to that pump.
 */
import { defer, filter, map } from 'rxjs';
import { personalValue } from '@/account/session/personalStorage';
import type { AppState } from '@/app/core/AppState';
import { defineEpic, silently } from '@/app/core/defineEpic';
import { getStore } from '@/app/core/storeHandle';
import { changeStored } from '@/app/frame/changeStored';
import { requestEpic } from '@/app/frame/requestEpic';
import { loadersSlice } from '@/app/frame/state/loadersSlice';
import { applianceEpic, openApplianceEpic, type Asked } from '@/appliances/applianceEpic';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { httpClients } from '@/services/httpClients';
import type { HeatPumpSchedule } from '@/services/model/records/heatPump';
import { airToWaterSlice, type SuspendedSchedule } from './state/airToWaterSlice';
import { stillSuspended, withChange } from './thermostats/state/suspension';

const { actions, selectors } = airToWaterSlice;
const { setLoader } = loadersSlice.actions;
const { configMicroservice: configuration, cronMicroservice: cron } = httpClients;

const failureText = (label: string) => `Uncaught error in epic ${label}`;

/** By MAC address. */
const suspended = personalValue<Record<string, readonly SuspendedSchedule[]>>('suspendedSchedules');

/**
 * Builds the actions that follow a saved change. The stored list is patched only when isOpen is
 * set; for another heat pump, just the reread follows. Schedules are matched by SK, and one that
 * isn't in the list yet is not added here, as map only replaces entries.
 */
const afterChange = (schedule: HeatPumpSchedule, state: AppState, { id: macAddress, isOpen }: Asked) => [
  ...(isOpen
    ? [
        actions.storeSchedule(
          selectors
            .getSchedules(state)
            .map((known) => (known.SK === schedule.SK ? { ...schedule, macAddress } : known)),
        ),
        actions.storeSchedulesManuals(stillSuspended(selectors.getSchedulesManuals(state), schedule)),
      ]
    : []),
  actions.retrieveAtwSchedule({ macAddress }),
];

const rereads = ({ macAddress }: { macAddress?: string }) => actions.retrieveAtwSchedule({ macAddress });

const scheduleEpics = [
  applianceEpic('retrieveScheduleEpic', {
    on: actions.retrieveAtwSchedule,
    // The payload is optional. Without it, no MAC address is named.
    named: (pump) => pump?.macAddress,
    call: (macAddress) => cron.getAirToWaterSchedule(macAddress),
    // `store` may run twice, first with the cached response, which already ends the loading state.
    store: ({ scheduling }, _payload, _state, { id: macAddress, isOpen }) => [
      ...(isOpen ? [actions.storeSchedule(scheduling.map((schedule) => ({ ...schedule, macAddress })))] : []),
      setLoader({ loaderName: 'retrieveSchedulesLoader', value: false }),
    ],
    loader: 'retrieveSchedulesLoader',
    failureText: failureText('retrieve-schedule'),
  }),

  applianceEpic('insertScheduleEpic', {
    on: actions.insertAtwSchedule,
    order: 'sideBySide',
    // The address comes after the spread, so it overrides one that the schedule carries.
    call: (macAddress, schedule) => cron.insertATWSchedule({ ...schedule, macAddress }),
    // The answer isn't stored: the new schedule gets into the store through this reread.
    store: (_answer, _schedule, _state, { id: macAddress }) => actions.retrieveAtwSchedule({ macAddress }),
    rereads,
    loader: 'changeScheduleLoader',
    failureText: failureText('insert-schedule'),
  }),

  applianceEpic('updateScheduleEpic', {
    on: actions.updateAtwSchedule,
    order: 'sideBySide',
    named: ({ macAddress }) => macAddress,
    call: (macAddress, schedule) => cron.updateATWSchedule({ ...schedule, macAddress }),
    // The store is patched with the schedule that was sent, as the answer is ignored.
    store: (_, schedule, state, asked) => afterChange(schedule, state, asked),
    rereads,
    loader: 'changeScheduleLoader',
    failureText: failureText('update-schedule'),
  }),

  applianceEpic('changeScheduleEpic', {
    on: actions.changeAtwSchedule,
    order: 'inTurn',
    named: ({ macAddress }) => macAddress,
    // Reads the schedules, applies the change and writes a whole schedule back. Changes must
    // therefore run in turn: two overlapping ones could start from the same reading, and the later
    // write would undo the earlier. Only a change with active set to false also passes a function
    // that gives the schedules in the store. It looks up the state when it's called, not when the
    // request starts.
    call: (macAddress, change) =>
      changeStored(
        cron.getAirToWaterSchedule(macAddress),
        ({ scheduling }) => withChange(scheduling, change),
        (schedule) => cron.updateATWSchedule({ ...schedule, macAddress }),
        'active' in change && !change.active
          ? () => ({ scheduling: selectors.getSchedulesOf(getStore().getState(), macAddress) })
          : undefined,
      ),
    // The payload is only a change, so the complete schedule has to come from sent.
    store: ({ sent }, _, state, asked) => afterChange(sent, state, asked),
    rereads,
    loader: 'changeScheduleLoader',
    failureText: failureText('change-schedule'),
  }),

  applianceEpic('deleteScheduleEpic', {
    on: actions.deleteAtwSchedule,
    order: 'sideBySide',
    named: ({ macAddress }) => macAddress,
    call: (macAddress, { SK }) => cron.deleteATWSchedule({ SK, macAddress }),
    // The schedule leaves the store at once if its heat pump is open, without waiting for the
    // reread. The list and the suspended entries are both filtered by SK, so that they stay
    // consistent.
    store: (_, { SK }, state, { id: macAddress, isOpen }) => [
      setLoader({ loaderName: 'deleteScheduleLoader', value: false }),
      ...(isOpen
        ? [
            actions.storeSchedule(selectors.getSchedules(state).filter((schedule) => schedule.SK !== SK)),
            // No room can return to it.
            actions.storeSchedulesManuals(selectors.getSchedulesManuals(state).filter((entry) => entry.SK !== SK)),
          ]
        : []),
      actions.retrieveAtwSchedule({ macAddress }),
    ],
    rereads,
    loader: 'deleteScheduleLoader',
    failureText: failureText('delete-schedule'),
  }),
];

const configurationEpics = [
  openApplianceEpic('updateRoomEpic', {
    on: actions.updateRoom,
    order: 'sideBySide',
    call: (macAddress, room) => configuration.updateRoom({ ...room, macAddress }),
    // Fields in the answer override those that were sent, and fields that it lacks keep the sent
    // value.
    store: (saved, room) => actions.setRoom({ ...room, ...saved }),
    failureText: failureText('update-room'),
  }),

  openApplianceEpic('updateZoneEpic', {
    on: actions.updateZone,
    order: 'sideBySide',
    call: (macAddress, zone) => configuration.updateZone({ ...zone, macAddress }),
    // Merges in the same way, then renames the id: sending zoneId 1 with zoneName 'A' and getting
    // back zoneName 'B' stores zone 1 with 'B'.
    store: (saved, zone) => {
      const { zoneId, zoneName } = { ...zone, ...saved };
      return actions.setZone({ zone: zoneId, zoneName });
    },
    failureText: failureText('retrieve-zones'),
  }),

  requestEpic('retrieveCategoriesEpic', {
    on: actions.retrieveCategories,
    call: () => configuration.retrieveCategories(),
    store: ({ payload }) => actions.storeCategories(payload.data),
    failureText: failureText('retrieve-categories'),
  }),

  openApplianceEpic('retrieveErrorLogEpic', {
    on: actions.retrieveErrorLog,
    named: ({ macAddress }) => macAddress,
    call: (macAddress) => configuration.retrieveErrorLog(macAddress),
    // Picks two fields, so anything else in the answer stays out of the store.
    store: ({ currentError, errorLogs }) => actions.storeErrorLog({ currentError, errorLogs }),
    loader: 'retrieveErrorLogLoader',
    failureText: failureText('retrieve-error-log'),
  }),
];

/**
 * These work as a chain. A new active appliance turns the heat pump state to it, and a null id
 * does nothing. Turning reads the entries kept for that address, which are used only if the store
 * has none by then, so that newer ones aren't overwritten. Storing entries saves them, which also
 * happens to those just read back.
 */
const ownerEpics = [
  defineEpic('turnToHeatPump', appliancesSlice.actions.setActiveApplianceId, 'latest', ({ payload: id }) =>
    id === null ? [] : [actions.turnTo(id)],
  ),

  defineEpic('readSuspendedSchedules', actions.turnTo, 'latest', ({ payload: macAddress }, _, getState) =>
    defer(() => suspended.get()).pipe(
      map((kept) => kept?.[macAddress ?? '']),
      filter((kept) => kept !== undefined && selectors.getSchedulesManuals(getState()).length === 0),
      map((kept) => actions.storeSchedulesManuals(kept ?? [])),
    ),
  ),

  defineEpic('keepSuspendedSchedules', actions.storeSchedulesManuals, 'sideBySide', ({ payload }, state) => {
    // Without an owner there is no key to save under, so nothing is saved.
    const macAddress = selectors.getOwner(state);
    // Replaces the entry of this heat pump and keeps the others: if { a: x } is kept, storing y
    // for b gives { a: x, b: y }. If nothing is kept yet, the spread adds nothing.
    if (macAddress) return silently(suspended.change((kept) => ({ ...kept, [macAddress]: payload })));
  }),
];

export const airToWaterEpics = [...scheduleEpics, ...configurationEpics, ...ownerEpics];
