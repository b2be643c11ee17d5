import type { Action } from '@reduxjs/toolkit';
import { mergeMap, timer, type ObservableInput } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { defineEpic, type EpicResult } from '@/app/core/defineEpic';
import { logger } from '@/app/core/logger';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { whenState } from '@/app/core/whenState';
import { namedAppliance } from '@/app/frame/navigation/model/subject';
import { openFromOutside } from '@/app/frame/navigation/openFromOutside';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { widgetsSlice } from '@/app/frame/widgets/state/widgetsSlice';
import { openDashboard } from './actions/openDashboard';
import { isOpenFor } from './actions/openPage';
import type { NotificationAction } from './model/NotificationAction';
import { openTypeOf } from './openToNotices';
import { notificationsSlice } from './state/notificationsSlice';

const { setActiveApplianceId, setApplianceUnitName } = appliancesSlice.actions;
const { isListLoaded } = appliancesSlice.selectors;

/** A command that was pressed earlier than that is no longer sent. */
const PATIENCE_MS = 30_000;

/** Opens the appliance of the action, and dispatches the action. */
function triggerAction(named: NotificationAction, getState: () => AppState): EpicResult {
  const { actionName, actionData, unit } = named;
  const type = openTypeOf(named);
  if (!type) {
    logger.warn('[notice] asks for an action that is not open to notices', actionName);
    return [];
  }
  const data = typeof actionData === 'object' ? actionData : undefined;
  const macAddress = data?.applianceId;
  const action = { type, payload: macAddress && unit ? { unit, ...data } : actionData };
  if (!macAddress) return [action];

  const end = Date.now() + PATIENCE_MS;
  const openAndAct = (): ObservableInput<Action> => {
    if (Date.now() > end) return [];
    // Pages about an appliance that isn't active stay closed; commands are sent in any case.
    if (isOpenFor(getState(), { applianceId: macAddress, unit }) || !openDashboard({ macAddress, unit }))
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
  // A pressed push message may have started the app.
  return untilSessionEnds(whenState(isListLoaded).pipe(mergeMap(openAndAct)));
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
  if (!openFromOutside(screen, { ...navParams, ...(isOfNotice && { activeApplianceId: macAddress }) }))
    logger.warn('[notice] asks for an unknown screen', screen);
}

export const noticeActionEpics = [
  defineEpic(
    'handleNotificationActionEpic',
    notificationsSlice.actions.handleNotificationAction,
    'sideBySide',
    ({ payload }, state, getState) => {
      if (payload?.type === 'REDUX_ACTION') return triggerAction(payload, getState);
      if (payload?.type === 'IN_APP_SCREEN') openScreen(payload, state);
      return [];
    },
  ),
];
