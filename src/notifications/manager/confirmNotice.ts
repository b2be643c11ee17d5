import { Screen } from '@/app/core/Screen';
import type { AppThunk } from '@/app/core/storeHandle';
import { mixpanelCtaInteraction } from '@/appliances/analytics/events';
import { MixpanelCtaTypes } from '@/app/frame/analytics/model/vocabulary';
import { openPage } from '../actions/openPage';
import type { Notice } from '../model/Notice';
import { isAutodosePopup, NoticeType } from '../model/NoticeType';
import type { NotificationAction } from '../model/NotificationAction';
import { notificationsSlice } from '../state/notificationsSlice';

const { handleNotificationAction, setAsReadNotification } = notificationsSlice.actions;
const DRYER_PROPOSAL = 'WASHING_CMD&CTRL.NOTIFICATIONS_LIST.WARNING_END_CYCLE_SYNC_TITLE';

/** Adds the notice's appliance to an action. */
export const actionOf = ({ macAddress, unit }: Pick<Notice, 'macAddress' | 'unit'>, action: NotificationAction) =>
  handleNotificationAction({ ...action, macAddress, unit });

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
      dispatch(actionOf(notice, confirmAction));
    }
    dispatch(markAsRead(notice));
  };
