import { defer, filter, last, map, switchMap } from 'rxjs';
import { personalValue } from '@/account/session/personalStorage';
import type { AppState } from '@/app/core/AppState';
import { defineEpic, silently } from '@/app/core/defineEpic';
import { requestEpic } from '@/app/frame/requestEpic';
import { loadersSlice } from '@/app/frame/state/loadersSlice';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { about, isOpen } from '@/scheduling/ownedRequests';
import { httpClients } from '@/services/httpClients';
import type { HeatPumpSchedule } from '@/services/model/records/heatPump';
import { withChanged } from './schedules/model/kinds';
import { airToWaterSlice, type ScheduleChange, type SuspendedSchedule } from './state/airToWaterSlice';
import { stillSuspended, withChange } from './thermostats/state/suspension';

const { actions, selectors } = airToWaterSlice;
const { setLoader } = loadersSlice.actions;
const { configMicroservice: configuration, cronMicroservice: cron } = httpClients;

const failureText = (label: string) => `Uncaught error in epic ${label}`;

/** By MAC address. */
const suspended = personalValue<Record<string, readonly SuspendedSchedule[]>>('suspendedSchedules');

/** The request replaces the whole schedule, so it's read first. */
const changeStored = (macAddress: string, changed: ScheduleChange) =>
  cron.getAirToWaterSchedule(macAddress).pipe(
    // A cached response comes before the new one.
    last(),
    switchMap(({ data }) => {
      const schedule = withChange(data.scheduling, changed);
      if (!schedule) throw new Error('The schedule doesn’t exist any more');
      const answer = cron.updateATWSchedule({ ...schedule, macAddress });
      return answer.pipe(map(({ status }) => ({ status, data: { ...schedule, macAddress } })));
    }),
  );

const afterChange = (macAddress: string, schedule: HeatPumpSchedule, state: AppState) => [
  ...(isOpen(state, macAddress)
    ? [
        actions.storeSchedule(withChanged(selectors.getSchedules(state), schedule)),
        actions.storeSchedulesManuals(stillSuspended(selectors.getSchedulesManuals(state), schedule)),
      ]
    : []),
  actions.retrieveAtwSchedule({ macAddress }),
];

const scheduleEpics = [
  requestEpic('retrieveScheduleEpic', {
    on: actions.retrieveAtwSchedule,
    call: (asked, state) => about(state, (id) => cron.getAirToWaterSchedule(id), asked?.macAddress),
    // `store` may run twice, first with the cached response, which already ends the loading state.
    store: ({ id, body }, _, state) => [
      ...(isOpen(state, id)
        ? [actions.storeSchedule(body.scheduling.map((schedule) => ({ ...schedule, macAddress: id })))]
        : []),
      setLoader({ loaderName: 'retrieveSchedulesLoader', value: false }),
    ],
    loader: 'retrieveSchedulesLoader',
    failureText: failureText('retrieve-schedule'),
  }),

  requestEpic('insertScheduleEpic', {
    on: actions.insertAtwSchedule,
    order: 'sideBySide',
    call: (schedule, state) => about(state, (macAddress) => cron.insertATWSchedule({ ...schedule, macAddress })),
    store: ({ id: macAddress }) => actions.retrieveAtwSchedule({ macAddress }),
    rereads: () => actions.retrieveAtwSchedule(),
    loader: 'changeScheduleLoader',
    failureText: failureText('insert-schedule'),
  }),

  requestEpic('updateScheduleEpic', {
    on: actions.updateAtwSchedule,
    order: 'sideBySide',
    call: (schedule, state) =>
      about(state, (macAddress) => cron.updateATWSchedule({ ...schedule, macAddress }), schedule.macAddress),
    store: ({ id }, schedule, state) => afterChange(id, schedule, state),
    loader: 'changeScheduleLoader',
    failureText: failureText('update-schedule'),
  }),

  requestEpic('changeScheduleEpic', {
    on: actions.changeAtwSchedule,
    order: 'inTurn',
    call: (changed, state) => about(state, (macAddress) => changeStored(macAddress, changed), changed.macAddress),
    store: ({ id, body }, _, state) => afterChange(id, body, state),
    // Somebody else may have deleted the schedule.
    onFailure: (_, { macAddress }) => [actions.retrieveAtwSchedule({ macAddress })],
    loader: 'changeScheduleLoader',
    failureText: failureText('change-schedule'),
  }),

  requestEpic('deleteScheduleEpic', {
    on: actions.deleteAtwSchedule,
    order: 'sideBySide',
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
      actions.retrieveAtwSchedule({ macAddress }),
    ],
    loader: 'deleteScheduleLoader',
    failureText: failureText('delete-schedule'),
  }),
];

const configurationEpics = [
  requestEpic('updateRoomEpic', {
    on: actions.updateRoom,
    order: 'sideBySide',
    call: (room, state) => about(state, (macAddress) => configuration.updateRoom({ ...room, macAddress })),
    store: ({ id, body }, _, state) => (isOpen(state, id) ? actions.setRoom(body) : undefined),
    loader: 'changeZoneLoader',
    failureText: failureText('update-room'),
  }),

  requestEpic('updateZoneEpic', {
    on: actions.updateZone,
    order: 'sideBySide',
    call: (zone, state) => about(state, (macAddress) => configuration.updateZone({ ...zone, macAddress })),
    store: ({ id, body: { zoneId: zone, zoneName } }, _, state) =>
      isOpen(state, id) ? actions.setZone({ zone, zoneName }) : undefined,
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
