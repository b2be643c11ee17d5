/*
 * Carries out a confirmed exit: it tracks the press where needed, picks one way out, may offer a
 * feedback survey, and finally runs the caller's callback. The survey depends on the screen being
 * left and is offered only on the default way out.
 */
import type { AppState } from '@/app/core/AppState';
import { NavigationService } from '@/app/core/NavigationService';
import { mixpanelEnrollmentCtaInteraction } from '@/appliances/analytics/events';
import { MixpanelCtaTypes } from '@/app/frame/analytics/model/vocabulary';
import type { HeaderProps } from '@/app/frame/headers/model/RouteHeader';
import { afterQuestion } from '@/app/frame/navigation/waysOut';
import { connectivity } from '@/platform/connectivity/connectivity';
import { FeedbackSurveyTriggerId as Survey } from '@/screens/content/feedback/model/FeedbackSurveyTriggerId';
import { offerSurvey } from '@/screens/content/feedback/offerSurvey';
import { isCurrentLanguageSupported } from '@/session/configuration/feedbackSelectors';

/**
 * Keyed by route name. Several connection screens share one survey, which is why askWhy adds the
 * screen's name to it; screens not listed offer none.
 */
const surveys: Partial<Record<string, Survey>> = {
  WifiCredentials: Survey.WIFI_CREDENTIALS,
  ApplianceWakeUp: Survey.PRODUCT_GESTURE,
  BleRadarStatus: Survey.BLE_RESEARCH_ERROR,
  BleActivation: Survey.BLE_RESEARCH_ERROR,
  ApplianceConnectionStatusErrorInfo: Survey.BLE_RESEARCH_ERROR,
  AddApplianceErrorInfo: Survey.BLE_RESEARCH_ERROR,
  AddDataTutorial: Survey.QR_CODE,
};

async function askWhy(currentScreen: string) {
  const survey = surveys[currentScreen];
  // The network is read only for this survey, as its type is sent along. The other surveys don't
  // wait for it.
  if (survey === Survey.WIFI_CREDENTIALS) offerSurvey(survey, { wifiNetworkType: (await connectivity.read()).type });
  else if (survey) offerSurvey(survey, survey === Survey.BLE_RESEARCH_ERROR ? { currentScreen } : undefined);
}

type Ways = Pick<HeaderProps, 'goBack' | 'onConfirmClick' | 'onConfirmModalClick'> & { leave: () => void };

/** Runs after the person has confirmed leaving. */
export function quit(routeName: string, state: AppState, { goBack, onConfirmClick, onConfirmModalClick, leave }: Ways) {
  if (routeName === 'ApplianceConnectionStatusErrorInfo')
    mixpanelEnrollmentCtaInteraction({ ctaType: MixpanelCtaTypes.CLOSE });
  // The first match wins: the caller's own handler, then one step back, then the leave action
  // given to the question.
  if (onConfirmModalClick) onConfirmModalClick();
  else if (goBack) afterQuestion.take(NavigationService.goBack);
  else {
    // Not awaited, and a failure is swallowed, so a slow or failing network read can't hold up
    // leaving.
    if (isCurrentLanguageSupported(state)) askWhy(routeName).catch(() => undefined);
    afterQuestion.take(leave);
  }
  // Runs after whichever way was chosen, in addition to it and not instead of it.
  onConfirmClick?.();
}
