/*
 * Builds the popup for a finished cycle and the actions behind its buttons. The notice's type and
 * whether a reminder can wait for home decide both the labels, in `endOfCycleContent`, and what
 * `press` does, so the two must be changed together. Pressing either button first marks the notice
 * as read, then opens a dashboard, starts tumbling, suggests the dryer or postpones the notice.
 */
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { withUnit } from '@/app/core/units';
import { watchSession } from '@/app/core/untilSessionEnds';
import { mixpanelCtaInteraction } from '@/appliances/analytics/events';
import { MixpanelCtaTypes } from '@/app/frame/analytics/model/vocabulary';
import { screenOfRoute } from '@/app/frame/navigation/model/linkTarget';
import { getFeedbackEventName } from '@/appliances/model/feedbackEvents';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { openDashboard } from '../actions/openDashboard';
import { markAsRead } from '../manager/confirmNotice';
import { NotificationTypes, type NotificationRequest } from '../model/NotificationRequest';
import { isEndOfCycleAskTumbling, isWMTransferPayloadToTD } from '../model/NoticeType';
import type { NoticeFinderInput } from '../noticeFinders';
import { notificationsSlice } from '../state/notificationsSlice';
import { isGeolocalized } from './isGeolocalized';
import { endOfCycleContent } from './model/endOfCycleContent';
import { remindAtHome } from './remindAtHome';

/**
 * Pause in milliseconds between the end of the popup and the request for feedback.
 */
const FOLLOW_UP_MS = 1000;
const { startTumbling, storeActiveNotification } = notificationsSlice.actions;

/** The popup at the end of a washing, drying or dishwashing cycle. */
export function endOfCycleRequest(given: NoticeFinderInput): NotificationRequest {
  const { activeNotification: notice, appliance, applianceName, assets, state, dispatch } = given;
  const { type, macAddress = '', unit, kWh } = notice;
  // Settled once, when the request is built: `press` reads it back from `content`, so the button
  // does what its label said even if the settings change meanwhile.
  const remindsAtHome = isGeolocalized(state, notice);
  const content = endOfCycleContent(notice, applianceName, remindsAtHome, assets);

  /** After a finished cycle the person may be asked for feedback. */
  function followUp() {
    // An unknown appliance is looked up under an empty type name. Without an event for the type,
    // no timer is started.
    const event = getFeedbackEventName(appliance?.applianceTypeName ?? '');
    // The watch starts before the timer, so that a session ending within that second keeps the
    // event from being raised.
    const isInSession = watchSession();
    if (!event) return;
    setTimeout(() => isInSession() && dispatch(appliancesSlice.actions.raiseFeedbackEvent(event)), FOLLOW_UP_MS);
  }

  // Only the suggestion to use the dryer reports that it was closed; for other types this does
  // nothing.
  function close() {
    if (isWMTransferPayloadToTD(type)) mixpanelCtaInteraction({ ctaType: MixpanelCtaTypes.CLOSE_POPUP_SUGGESTION });
  }

  /** Opens the suggested screen of the dryer: as a tab of its dashboard if there is one, else as a page. */
  function openDryer() {
    // The defaults let a notice without `confirmAction` or `navParams` through; the dashboard
    // opened is then that of the washer itself.
    const { screen = '', navParams: { applianceId, syncCycle } = {} } = content.confirmAction ?? {};
    const frame = Screen.ApplianceDashboardWithTab;
    // If the suggested screen is the dashboard frame itself, `screen` is left undefined below, so
    // that the frame isn't opened as a tab within itself.
    const route = screenOfRoute(screen);
    mixpanelCtaInteraction({ ctaType: MixpanelCtaTypes.PROPOSAL_SYNC_WMTD });
    NavigationService.navigate(frame, {
      macAddress: typeof applianceId === 'string' ? applianceId : macAddress,
      screen: route === frame ? undefined : route,
      params: { applianceId, syncCycle, washerId: macAddress },
    });
  }

  // The energy is told in a notice of its own, which has a message but no `kWh`.
  function tellEnergy() {
    const message = translate('NOTICES.END_CYCLE.ENERGY', { energy: withUnit(kWh, 'kWh', 2) });
    dispatch(storeActiveNotification({ type: 'ENERGY_USED', macAddress, message }));
  }

  function press(isConfirmed: boolean) {
    // Read before anything navigates, so it tells where the person was when they pressed the
    // button.
    const isInMaintenance = NavigationService.getCurrentRouteName() === Screen.Maintenance;
    dispatch(markAsRead(notice));
    // The special types are checked before the reminder, in the same order as in `buttonsOf`.
    // Whoever declines tumbling has only marked the notice as read.
    if (isEndOfCycleAskTumbling(type)) {
      if (!isConfirmed) return;
      openDashboard(notice);
      dispatch(startTumbling({ applianceId: macAddress, unit }));
    } else if (isWMTransferPayloadToTD(type)) {
      if (isConfirmed && !isInMaintenance) openDryer();
      else close();
    } else if (!content.onPrimaryPressOpenEndModal) {
      // The usual popup has one main button, to view the appliance. A `kWh` of 0 is still told, as
      // only undefined counts as unknown.
      openDashboard(notice);
      if (kWh !== undefined && !isInMaintenance) tellEnergy();
    } else if (isConfirmed) void dispatch(remindAtHome(notice));
  }

  return {
    id: '',
    category: type,
    notificationTypes: NotificationTypes.ImmersivePopup,
    props: {
      imageUri: content.assetsUrl,
      title: content.title,
      description: content.description,
      primaryButtonText: content.primaryLabel,
      secondaryButtonText: content.cancelLabel ?? '',
      isCloseButtonVisible: true,
      customHeight: 200,
      onPressPrimaryButton: () => press(true),
      onPressSecondaryButton() {
        // Marks the notice as read before the wait for the feedback request begins.
        press(false);
        followUp();
      },
      onPressCloseButton: close,
      completeImmersivePopup: followUp,
    },
  };
}
