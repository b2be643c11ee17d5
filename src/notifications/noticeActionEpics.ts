import type { Action } from '@reduxjs/toolkit';
import { map, mergeMap, race, timer, type ObservableInput } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { defineEpic, type EpicResult } from '@/app/core/defineEpic';
import { logger } from '@/app/core/logger';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { whenState } from '@/app/core/whenState';
import { namedAppliance } from '@/app/frame/navigation/model/subject';
import { openFromOutside } from '@/app/frame/navigation/openFromOutside';
import { NOT_STOPPED } from '@/appliances/model/commandProblems';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { widgetsSlice } from '@/app/frame/widgets/state/widgetsSlice';
import { openDashboard } from './actions/openDashboard';
import { isOpenFor } from './actions/openPage';
import { UiType, type Notice } from './model/Notice';
import { isNamed, sendsCommand, showsAppliance, type NotificationAction } from './model/NotificationAction';
import { openTypeOf } from './openToNotices';
import { notificationsSlice } from './state/notificationsSlice';

const { setActiveApplianceId, setApplianceUnitName } = appliancesSlice.actions;
const { getActiveApplianceId, isListLoaded } = appliancesSlice.selectors;
const { handleNotificationAction, storeActiveNotification } = notificationsSlice.actions;

/** A command that was pressed earlier than that is no longer sent. */
const PATIENCE_MS = 30_000;
/** Without its appliance, whose name would have to be waited for. */
const notSent = (command: NotificationAction): Notice => ({
  type: 'NOT_SENT',
  uiType: UiType.IMMERSIVE_POPUP,
  title: 'APPLIANCE_COMMAND.NOT_SENT.TITLE',
  message: isNamed('STOP_PROGRAM', command) ? NOT_STOPPED : 'APPLIANCE_COMMAND.NOT_SENT.DESCRIPTION',
});

/** What an action takes. Those that reset a counter name the appliance as their requests do. */
function payloadFor(macAddress: string, named: NotificationAction, data: object = {}) {
  if (isNamed('CLEAR_FILTER_CLEANING_COUNT', named)) return macAddress;
  if (isNamed('CLEAR_CARBON_FILTER', named) || isNamed('RESET_COUNTER_DW', named))
    return { ...data, applianceId: undefined, macAddress };
  return { ...(named.unit && { unit: named.unit }), ...data, applianceId: macAddress };
}

/** Opens the appliance of the action, and dispatches the action. It's about the notice's, unless its data name another. */
function triggerAction(named: NotificationAction, getState: () => AppState): EpicResult {
  const { actionName, actionData, macAddress: ofNotice, unit, isAside } = named;
  const type = openTypeOf(named);
  if (!type) {
    logger.warn('[notice] asks for an action that is not open to notices', actionName);
    return [];
  }
  const data = typeof actionData === 'object' ? actionData : undefined;
  // Some data name theirs as `macAddress`, or are nothing but its address. This one without any is the open appliance's.
  const isOfOpen = isNamed('START_AUTO_CLEAN', named) && !!getActiveApplianceId(getState());
  const isSettled = data ? !!data.macAddress : !!actionData || isOfOpen;
  const macAddress = data?.applianceId || (isSettled ? undefined : ofNotice);
  const payload = macAddress ? payloadFor(macAddress, named, data) : actionData;
  const action = { type, payload };
  if (!macAddress) return [action];

  const isShown = (!!data?.applianceId && !isAside) || showsAppliance(named);
  const end = Date.now() + PATIENCE_MS;
  const openAndAct = (isThere: boolean): ObservableInput<Action> => {
    if (!isThere || Date.now() > end) return sendsCommand(named) ? [storeActiveNotification(notSent(named))] : [];
    // Pages about an appliance that isn't active stay closed; commands are sent in any case.
    if (!isShown || isOpenFor(getState(), { applianceId: macAddress, unit }) || !openDashboard({ macAddress, unit }))
      return [action];
    // One tick later: the page below has to lose the focus before it rests, or what it was doing would run on.
    return timer(0).pipe(
      mergeMap(() => [
        widgetsSlice.actions.setActiveWidget(null),
        setActiveApplianceId(macAddress),
        ...(unit ? [setApplianceUnitName({ macAddress, unitName: unit })] : []),
        action,
      ]),
    );
  };
  // A pressed push message may have started the app. The timer stands still while the phone sleeps.
  const list = whenState(isListLoaded).pipe(map(() => true));
  const isOver = timer(PATIENCE_MS).pipe(map(() => false));
  return untilSessionEnds(race(list, isOver).pipe(mergeMap(openAndAct)));
}

/** The notice's appliance replaces `activeApplianceId`, but not another one that the page is about. */
function openScreen({ screen = '', navParams = {}, macAddress, unit }: NotificationAction, state: AppState) {
  const isOfNotice = !!macAddress && (!namedAppliance(navParams) || !!navParams.activeApplianceId);
  // Only the dashboard has the switch back to the other unit.
  if (
    isOfNotice &&
    unit &&
    !isOpenFor(state, { applianceId: macAddress, unit }) &&
    !openDashboard({ macAddress, unit })
  )
    return;
  // A dryer that is to go on with the washed load is told so on its tab.
  const params = navParams.syncCycle ? { ...navParams, washerId: macAddress } : undefined;
  const asked = { ...navParams, ...(params && { params }), ...(isOfNotice && { activeApplianceId: macAddress }) };
  if (!openFromOutside(screen, asked)) logger.warn('[notice] asks for an unknown screen', screen);
}

export const noticeActionEpics = [
  defineEpic('handleNotificationActionEpic', handleNotificationAction, 'sideBySide', ({ payload }, state, getState) => {
    if (payload?.type === 'REDUX_ACTION') return triggerAction(payload, getState);
    if (payload?.type === 'IN_APP_SCREEN') openScreen(payload, state);
    return [];
  }),
];
