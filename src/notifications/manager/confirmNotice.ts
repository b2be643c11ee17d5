import { Screen } from '@/app/core/Screen';
import type { AppThunk } from '@/app/core/storeHandle';
import { timeOf } from '@/app/core/timeOf';
import { mixpanelCtaInteraction } from '@/appliances/analytics/events';
import { MixpanelCtaTypes } from '@/app/frame/analytics/model/vocabulary';
import { hasBegunSince } from '@/appliances/model/presentRun';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { openDashboard } from '../actions/openDashboard';
import { openPage } from '../actions/openPage';
import type { Notice } from '../model/Notice';
import { isAutodosePopup, NoticeType } from '../model/NoticeType';
import { sendsCommand, type NotificationAction } from '../model/NotificationAction';
import { notificationsSlice } from '../state/notificationsSlice';

const { handleNotificationAction, setAsReadNotification } = notificationsSlice.actions;
const DRYER_PROPOSAL = 'WASHING_CMD&CTRL.NOTIFICATIONS_LIST.WARNING_END_CYCLE_SYNC_TITLE';

/** Adds the notice's appliance to an action. */
export const actionOf = ({ macAddress, unit }: Pick<Notice, 'macAddress' | 'unit'>, action: NotificationAction) =>
  handleNotificationAction({ ...action, macAddress, unit });

/**
 * Runs the action of a popup's button. A command was meant for what ran when the notice came: once another program has
 * begun, the button only opens the appliance.
 */
export const runAction =
  (notice: Notice, action: NotificationAction): AppThunk =>
  (dispatch, getState) => {
    const { applianceId } = (typeof action.actionData === 'object' && action.actionData) || {};
    const macAddress = applianceId || notice.macAddress || '';
    const { getAppliance, getPresentRun } = appliancesSlice.selectors;
    const toldAt = notificationsSlice.selectors.getToldAt(getState(), notice) ?? Date.now();
    const reported = Object.values(getAppliance(getState(), macAddress)?.lastShadow?.parameters ?? {});
    // By the clock that dates the program: that of the phone may be behind it.
    const clockLag = Math.max(0, ...reported.map((value) => timeOf(value?.lastUpdate) - Date.now() || 0));
    const isPast = hasBegunSince(toldAt + clockLag, getPresentRun(getState(), macAddress));
    if (isPast && sendsCommand(action)) openDashboard({ ...notice, macAddress });
    else dispatch(actionOf(notice, action));
  };

export const markAsRead =
  ({ historyId, historyTitle, title }: Notice): AppThunk =>
  (dispatch) => {
    if (historyId) dispatch(setAsReadNotification({ id: historyId, title: historyTitle ?? title ?? '' }));
  };

/** The action of a notice's main button. `isSelected` is the state of its checkbox. */
export const confirmNotice =
  (notice: Notice, isSelected = false): AppThunk =>
  (dispatch) => {
    const { type, macAddress, recipeId, uiType, series, confirmAction, checkboxAction } = notice;
    if (type === NoticeType.END_CYCLE_CLASSIC_IH && recipeId)
      for (const action of openPage(Screen.RecipeDetail, { macAddress, fromDashboard: false, recipeId }))
        dispatch(action);
    if (!uiType) return;

    const needsTick = series === 'plovendar' && isAutodosePopup(type);
    if (confirmAction && (isSelected || !needsTick)) {
      if (isSelected && checkboxAction) dispatch(actionOf(notice, checkboxAction));
      if (notice.titleKey === DRYER_PROPOSAL) mixpanelCtaInteraction({ ctaType: MixpanelCtaTypes.PROPOSAL_SYNC_WMTD });
      dispatch(runAction(notice, confirmAction));
    }
    dispatch(markAsRead(notice));
  };
