import { isAppVersionOlder } from '@/app/frame/utils/model/isAppVersionOlder';
import type { HubWidget } from '@/services/model/records/HubWidget';

interface Occasion {
  appVersion: string;
  passedDays: number;
}

const isDue = ({ appVersion, passedDays }: Occasion, firstVersion: string) =>
  !isAppVersionOlder(appVersion, firstVersion) && passedDays < 51;

/** Whether a newcomer may be asked how they like the home. */
export const checkSendFeedback = (occasion: Occasion & { currentCount: number; signUpAfterDate: boolean }) =>
  isDue(occasion, '2.1.0') && occasion.currentCount < 4 && occasion.signUpAfterDate;

/** Whether somebody may be asked how they like their widgets. */
export const checkSendFeedbackWidget = (occasion: Occasion & { widgetList: readonly HubWidget[] }) =>
  isDue(occasion, '2.3.0') && occasion.widgetList.length > 2;
