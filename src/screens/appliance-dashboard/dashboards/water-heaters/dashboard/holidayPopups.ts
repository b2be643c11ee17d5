import type { ActionCreator } from '@/app/core/defineSlice';
import { NavigationService } from '@/app/core/NavigationService';
import type { AppDispatch } from '@/app/core/storeHandle';
import { translate } from '@/app/core/translate';
import { packagedAddress } from '@/media/pictures/model/contentPicture';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import type { DashboardPopup } from '../../../model/DashboardPopup';
import { hpwhSlice } from '../state/hpwhSlice';

export interface HolidayFacts {
  /** Messages that haven't been shown yet. */
  lastDay: boolean;
  endDay: boolean;
  sterilisation: boolean;
  isAway: boolean;
  isBack: boolean;
  hasBegun: boolean;
  endsTomorrow: boolean;
  /** The energy plan that the holiday has ended is still off. */
  lacksPlan: boolean;
  dispatch: AppDispatch;
}

const { HPWH_ID } = NotificationIds;
const { setShowVacLastDayPopUp, setShowVacEndDayPopUp, setShowSterilizationDisabled } = hpwhSlice.actions;

interface WayOn {
  label: string;
  route: 'VacModePeriod' | 'ProgramsScheduled';
}

/** Shown only once: closing the popup in any way marks it as shown. */
const contentOf =
  (key: string, told: ActionCreator<boolean>, wayOn?: WayOn): DashboardPopup<HolidayFacts>['content'] =>
  ({ dispatch }) => ({
    imageUri: packagedAddress('heater-holiday'),
    title: translate(`HPWH.VAC_MODE.${key}_TITLE`),
    description: translate(`HPWH.VAC_MODE.${key}_DESCRIPTION`),
    primaryButtonText: translate('GLOBALS.GENERAL.GOT_IT_2'),
    noSecondaryButton: !wayOn,
    secondaryButtonText: wayOn && translate(wayOn.label),
    onPressSecondaryButton: () => {
      dispatch(told(false));
      if (wayOn) NavigationService.navigate(wayOn.route);
    },
    completeImmersivePopup: () => dispatch(told(false)),
  });

const back = contentOf('END', setShowVacEndDayPopUp);
const backWithoutPlan = contentOf('END_WITHOUT_PLAN', setShowVacEndDayPopUp, {
  label: 'HPWH.VAC_MODE.SEE_PLAN',
  route: 'ProgramsScheduled',
});

/** The messages about a holiday that the person has set. */
export const holidayPopups: readonly DashboardPopup<HolidayFacts>[] = [
  {
    id: HPWH_ID.STERILIZATION_DISABLED,
    isDue: ({ sterilisation, isAway }) => sterilisation && isAway,
    content: contentOf('STERILISATION', setShowSterilizationDisabled),
  },
  {
    id: HPWH_ID.VAC_LAST_DAY,
    isDue: ({ lastDay, sterilisation, isAway, endsTomorrow }) => lastDay && !sterilisation && isAway && endsTomorrow,
    content: contentOf('LAST_DAY', setShowVacLastDayPopUp, {
      label: 'HPWH.VAC_MODE.MOVE_LAST_DAY',
      route: 'VacModePeriod',
    }),
  },
  {
    id: HPWH_ID.VAC_END_DAY,
    isDue: ({ endDay, isBack, hasBegun, lacksPlan }) => endDay && isBack && (hasBegun || lacksPlan),
    content: (facts) => (facts.lacksPlan ? backWithoutPlan : back)(facts),
  },
];
