import type { Action } from '@reduxjs/toolkit';
import type { AppState } from '@/app/core/AppState';
import { defineEpic } from '@/app/core/defineEpic';
import { logger } from '@/app/core/logger';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { openFromOutside } from '@/app/frame/navigation/openFromOutside';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { widgetsSlice } from '@/app/frame/widgets/state/widgetsSlice';
import type { NotificationAction } from './model/NotificationAction';
import { isOpenToNotices } from './openToNotices';
import { notificationsSlice } from './state/notificationsSlice';

const { setActiveApplianceId } = appliancesSlice.actions;
const { getActiveApplianceId } = appliancesSlice.selectors;

/** Activates the appliance of the action first, then dispatches the action. */
function triggerAction({ actionName, actionData }: NotificationAction, state: AppState): Action[] {
  if (!isOpenToNotices(actionName)) {
    logger.warn('[notice] asks for an action that is not open to notices', actionName);
    return [];
  }
  const action = { type: actionName, payload: actionData };
  const target = typeof actionData === 'object' ? actionData?.applianceId : undefined;
  if (!target || target === getActiveApplianceId(state)) return [action];
  NavigationService.navigate(Screen.ApplianceDashboardWithTab, {
    macAddress: target,
    params: { activeApplianceId: target },
  });
  return [widgetsSlice.actions.setActiveWidget(null), setActiveApplianceId(target), action];
}

function openScreen({ screen = '', navParams, macAddress }: NotificationAction, state: AppState): Action[] {
  const isOfAppliance = !!navParams?.activeApplianceId;
  if (!openFromOutside(screen, { ...navParams, ...(isOfAppliance && { activeApplianceId: macAddress }) })) {
    logger.warn('[notice] asks for an unknown screen', screen);
    return [];
  }
  logger.log(navParams, 'NAV PARAMS INSIDE EPIC');
  return getActiveApplianceId(state) === (macAddress ?? null) ? [] : [setActiveApplianceId(macAddress ?? null)];
}

const handlers: Readonly<Record<string, typeof openScreen>> = {
  REDUX_ACTION: triggerAction,
  IN_APP_SCREEN: openScreen,
};

export const noticeActionEpics = [
  defineEpic(
    'handleNotificationActionEpic',
    notificationsSlice.actions.handleNotificationAction,
    'sideBySide',
    ({ payload }, state) =>
      payload && Object.hasOwn(handlers, payload.type) ? handlers[payload.type]!(payload, state) : [],
  ),
];
