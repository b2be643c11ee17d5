import { defer, filter, map } from 'rxjs';
import { personalValue } from '@/account/session/personalStorage';
import { defineEpic, silently } from '@/app/core/defineEpic';
import { requestEpic } from '@/app/frame/requestEpic';
import { loadersSlice } from '@/app/frame/state/loadersSlice';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { about, isOpen, refused, saved } from '@/scheduling/ownedRequests';
import { httpClients } from '@/services/httpClients';
import { withChanged } from './schedules/model/kinds';
import { airToWaterSlice, type SuspendedSchedule } from './state/airToWaterSlice';

const { actions, selectors } = airToWaterSlice;
const { setLoader } = loadersSlice.actions;
const { configMicroservice: configuration, cronMicroservice: cron } = httpClients;

const failureText = (label: string) => `Uncaught error in epic ${label}`;

/** By MAC address. */
const suspended = personalValue<Record<string, readonly SuspendedSchedule[]>>('suspendedSchedules');

/** Changes are queued, and the data is reloaded after each. */
const change = { order: 'inTurn', onFailure: refused } as const;

const scheduleEpics = [
  requestEpic('retrieveScheduleEpic', {
    on: actions.retrieveAtwSchedule,
    call: (asked, state) => about(state, (id) => cron.getAirToWaterSchedule(id), asked?.macAddress),
    // `store` may run twice, first with the cached response, which already ends the loading state.
    store: ({ id, body }, _, state) => [
      ...(isOpen(state, id) ? [actions.storeSchedule(body.scheduling)] : []),
      setLoader({ loaderName: 'retrieveSchedulesLoader', value: false }),
    ],
    loader: 'retrieveSchedulesLoader',
    failureText: failureText('retrieve-schedule'),
  }),

  requestEpic('insertScheduleEpic', {
    ...change,
    on: actions.insertAtwSchedule,
    call: (schedule, state) => about(state, (macAddress) => cron.insertATWSchedule({ ...schedule, macAddress })),
    store: ({ id: macAddress }) => [saved(), actions.retrieveAtwSchedule({ macAddress })],
    rereads: () => actions.retrieveAtwSchedule(),
    loader: 'changeScheduleLoader',
    failureText: failureText('insert-schedule'),
  }),

  requestEpic('updateScheduleEpic', {
    ...change,
    on: actions.updateAtwSchedule,
    call: (schedule, state) => about(state, (macAddress) => cron.updateATWSchedule({ ...schedule, macAddress })),
    store: ({ id: macAddress }, schedule, state) => [
      ...(isOpen(state, macAddress)
        ? [actions.storeSchedule(withChanged(selectors.getSchedules(state), schedule))]
        : []),
      saved(),
      actions.retrieveAtwSchedule({ macAddress }),
    ],
    loader: 'changeScheduleLoader',
    failureText: failureText('update-schedule'),
  }),

  requestEpic('deleteScheduleEpic', {
    ...change,
    on: actions.deleteAtwSchedule,
    call: ({ SK }, state) => about(state, (macAddress) => cron.deleteATWSchedule({ SK, macAddress })),
    store: ({ id: macAddress }, { SK }, state) => [
      setLoader({ loaderName: 'deleteScheduleLoader', value: false }),
      ...(isOpen(state, macAddress)
        ? [
            actions.storeSchedule(selectors.getSchedules(state).filter((schedule) => schedule.SK !== SK)),
            // No room can return to it.
            actions.storeSchedulesManuals(selectors.getSchedulesManuals(state).filter((entry) => entry.SK !== SK)),
          ]
        : []),
      saved(),
      actions.retrieveAtwSchedule({ macAddress }),
    ],
    loader: 'deleteScheduleLoader',
    failureText: failureText('delete-schedule'),
  }),
];

const configurationEpics = [
  requestEpic('updateRoomEpic', {
    ...change,
    on: actions.updateRoom,
    call: (room, state) => about(state, (macAddress) => configuration.updateRoom({ ...room, macAddress })),
    store: ({ id, body }, _, state) => [...(isOpen(state, id) ? [actions.setRoom(body)] : []), saved()],
    loader: 'changeZoneLoader',
    failureText: failureText('update-room'),
  }),

  requestEpic('updateZoneEpic', {
    ...change,
    on: actions.updateZone,
    call: (zone, state) => about(state, (macAddress) => configuration.updateZone({ ...zone, macAddress })),
    store: ({ id, body: { zoneId: zone, zoneName } }, _, state) => [
      ...(isOpen(state, id) ? [actions.setZone({ zone, zoneName })] : []),
      saved(),
    ],
    loader: 'changeZoneLoader',
    failureText: failureText('retrieve-zones'),
  }),

  requestEpic('retrieveCategoriesEpic', {
    on: actions.retrieveCategories,
    call: () => configuration.retrieveCategories(),
    store: ({ payload }) => actions.storeCategories(payload.data),
    failureText: failureText('retrieve-categories'),
  }),

  requestEpic('retrieveErrorLogEpic', {
    on: actions.retrieveErrorLog,
    call: ({ macAddress }, state) => about(state, (id) => configuration.retrieveErrorLog(id), macAddress),
    store: ({ id, body: { currentError, errorLogs } }, _, state) =>
      isOpen(state, id) ? actions.storeErrorLog({ currentError, errorLogs }) : undefined,
    loader: 'retrieveErrorLogLoader',
    failureText: failureText('retrieve-error-log'),
  }),
];

const ownerEpics = [
  defineEpic('turnToHeatPump', appliancesSlice.actions.setActiveApplianceId, 'latest', ({ payload: id }) =>
    id === null ? [] : [actions.turnTo(id)],
  ),

  defineEpic('readSuspendedSchedules', actions.turnTo, 'latest', ({ payload: macAddress }, _, getState) =>
    defer(() => suspended.get()).pipe(
      map((kept) => kept?.[macAddress]),
      filter((kept) => kept !== undefined && selectors.getSchedulesManuals(getState()).length === 0),
      map((kept) => actions.storeSchedulesManuals(kept ?? [])),
    ),
  ),

  defineEpic('keepSuspendedSchedules', actions.storeSchedulesManuals, 'inTurn', ({ payload }, state) => {
    const macAddress = selectors.getOwner(state);
    if (macAddress) return silently(suspended.change((kept) => ({ ...kept, [macAddress]: payload })));
  }),
];

export const airToWaterEpics = [...scheduleEpics, ...configurationEpics, ...ownerEpics];
