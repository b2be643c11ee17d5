import { createAction, type Action } from '@reduxjs/toolkit';
import { beforeEach, expect, test, vi } from 'vitest';
import { clearRedux } from '@/app/core/clearRedux';
import { defineEpic } from '@/app/core/defineEpic';
import { NavigationService } from '@/app/core/NavigationService';
import { createKuvStore, type KuvStore } from '@/app/shell/store';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { widgetsSlice } from '@/app/frame/widgets/state/widgetsSlice';
import type { NotificationAction } from './model/NotificationAction';
import { noticeActionEpics } from './noticeActionEpics';
import { openToNotices } from './openToNotices';
import { notificationsSlice } from './state/notificationsSlice';

const CLEAN = 'notifications/OPEN_FILTER_CLEANING_TUTORIAL';
const { setActiveApplianceId, setHttpError } = appliancesSlice.actions;
const opened = createAction<unknown>('test/OPENED');

let store: KuvStore;
let seen: string[];
const navigate = vi.spyOn(NavigationService, 'navigate').mockReturnValue(undefined);

beforeEach(() => {
  navigate.mockClear();
  seen = [];
  const watched = [clearRedux(), setHttpError(true), opened(undefined), { type: CLEAN }, setActiveApplianceId(null)];
  const watch = watched.map(({ type }) =>
    defineEpic(`watch ${type}`, createAction<unknown>(type), 'sideBySide', (action: Action & { payload?: unknown }) => {
      seen.push(`${type} ${JSON.stringify(action.payload)}`);
    }),
  );
  store = createKuvStore();
  const slices = [notificationsSlice, appliancesSlice, widgetsSlice];
  store.register([{ name: 'test', slices, epics: noticeActionEpics, brings: [openToNotices.with(opened.type)] }]);
  store.dispatch(setActiveApplianceId('aa-01'));
  store.register([{ name: 'watch', epics: watch }]);
});

test.each<[what: string, action: NotificationAction | undefined, dispatched: string[], route?: string]>([
  ['an action of its own', { type: 'REDUX_ACTION', actionName: CLEAN }, [`${CLEAN} undefined`]],
  ['one that a subsystem has opened', { type: 'REDUX_ACTION', actionName: 'test/OPENED' }, ['test/OPENED undefined']],
  [
    'one about the active appliance',
    { type: 'REDUX_ACTION', actionName: CLEAN, actionData: { applianceId: 'aa-01' } },
    [`${CLEAN} {"applianceId":"aa-01"}`],
  ],
  [
    'one about another appliance, which becomes the active one first',
    { type: 'REDUX_ACTION', actionName: CLEAN, actionData: { applianceId: 'aa-02' } },
    ['appliances/SET_ACTIVE_APPLIANCE_ID "aa-02"', `${CLEAN} {"applianceId":"aa-02"}`],
    'ApplianceDashboardWithTab',
  ],
  ['the root reset', { type: 'REDUX_ACTION', actionName: '__CLEAR_REDUX__' }, []],
  ['any other action of the app', { type: 'REDUX_ACTION', actionName: 'appliances/SET_HTTP_ERROR' }, []],
  ['a screen', { type: 'IN_APP_SCREEN', screen: 'ACWalkthrough', macAddress: 'aa-01' }, [], 'ACWalkthrough'],
  [
    'a screen of no appliance',
    { type: 'IN_APP_SCREEN', screen: 'Help' },
    ['appliances/SET_ACTIVE_APPLIANCE_ID null'],
    'Help',
  ],
  ['a screen that nobody knows', { type: 'IN_APP_SCREEN', screen: 'MqttTest' }, []],
  ['another kind', { type: 'constructor' }, []],
  ['nothing', undefined, []],
])('a notice that asks for %s', (_, action, dispatched, route) => {
  store.dispatch(notificationsSlice.actions.handleNotificationAction(action));
  expect(seen).toEqual(dispatched);
  expect(navigate.mock.calls.map(([name]) => name)).toEqual(route ? [route] : []);
});

test('a screen is told the appliance of the notice, and the notice stays as it was', () => {
  const navParams = Object.freeze({ activeApplianceId: 'aa-02', tutorialName: 'AC' });
  const action = { type: 'IN_APP_SCREEN', screen: 'ACWalkthrough', macAddress: 'aa-03', navParams };
  store.dispatch(notificationsSlice.actions.handleNotificationAction(action));
  expect(navigate).toHaveBeenCalledWith('ACWalkthrough', { activeApplianceId: 'aa-03', tutorialName: 'AC' });
  expect(navParams.activeApplianceId).toBe('aa-02');
});
