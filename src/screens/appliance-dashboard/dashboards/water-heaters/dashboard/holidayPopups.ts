/*
 * Defines the messages about a holiday: sterilisation, last day and end. Each one depends on a
 * stored flag saying that it is still untold, plus facts about the heater and the date. Closing a
 * message dispatches an action that clears its flag, so its condition no longer holds.
 */
import { NavigationService } from '@/app/core/NavigationService';
import type { AppDispatch } from '@/app/core/storeHandle';
import { translate } from '@/app/core/translate';
import { packagedAddress } from '@/media/pictures/model/contentPicture';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import type { DashboardPopup } from '../../../model/DashboardPopup';
import { hpwhSlice, type HeaterHoliday } from '../state/hpwhSlice';

/** The messages that haven't been shown yet. */
type Untold = Pick<HeaterHoliday, 'lastDay' | 'endDay' | 'sterilisation'>;

/**
 * The inherited flags are true while a message is outstanding. HolidayNews computes the rest, and
 * there isBack requires that isAway is false.
 */
export interface HolidayFacts extends Untold {
  macAddress: string;
  isAway: boolean;
  isBack: boolean;
  hasBegun: boolean;
  endsTomorrow: boolean;
  /** The energy plan that the holiday has ended is still off. */
  lacksPlan: boolean;
  dispatch: AppDispatch;
}

const { HPWH_ID } = NotificationIds;

interface WayOn {
  label: string;
  route: 'VacModePeriod' | 'ProgramsScheduled';
}

/** Shown only once: closing the popup in any way marks it as shown. */
const contentOf =
  (key: string, told: keyof Untold, wayOn?: WayOn): DashboardPopup<HolidayFacts>['content'] =>
  ({ dispatch, macAddress }) => {
    // Clears just the flag named by told: for 'lastDay' the news is { lastDay: false }, and the
    // other messages stay due.
    const forget = () => dispatch(hpwhSlice.actions.noteHoliday({ macAddress, news: { [told]: false } }));
    return {
      imageUri: packagedAddress('heater-holiday'),
      title: translate(`HPWH.VAC_MODE.${key}_TITLE`),
      description: translate(`HPWH.VAC_MODE.${key}_DESCRIPTION`),
      primaryButtonText: translate('GLOBALS.GENERAL.GOT_IT_2'),
      noSecondaryButton: !wayOn,
      secondaryButtonText: wayOn && translate(wayOn.label),
      // This button has its own handler, so it marks the message as told itself before it leaves
      // for the other page.
      onPressSecondaryButton: () => {
        forget();
        if (wayOn) NavigationService.navigate(wayOn.route);
      },
      completeImmersivePopup: forget,
    };
  };

/**
 * Both endings clear 'endDay', so showing one also settles the other.
 */
const back = contentOf('END', 'endDay');
const backWithoutPlan = contentOf('END_WITHOUT_PLAN', 'endDay', {
  label: 'HPWH.VAC_MODE.SEE_PLAN',
  route: 'ProgramsScheduled',
});

/** The messages about a holiday that the person has set. */
export const holidayPopups: readonly DashboardPopup<HolidayFacts>[] = [
  {
    id: HPWH_ID.STERILIZATION_DISABLED,
    isDue: ({ sterilisation, isAway }) => sterilisation && isAway,
    content: contentOf('STERILISATION', 'sterilisation'),
  },
  {
    id: HPWH_ID.VAC_LAST_DAY,
    // Waits while the sterilisation message is untold, so the two don't compete. Once that is
    // closed, this one can follow if the holiday still ends by tomorrow.
    isDue: ({ lastDay, sterilisation, isAway, endsTomorrow }) => lastDay && !sterilisation && isAway && endsTomorrow,
    content: contentOf('LAST_DAY', 'lastDay', {
      label: 'HPWH.VAC_MODE.MOVE_LAST_DAY',
      route: 'VacModePeriod',
    }),
  },
  {
    id: HPWH_ID.VAC_END_DAY,
    // A holiday cancelled before its first day normally ends silently: hasBegun and lacksPlan are
    // both false. If it has cost the person their energy plan, lacksPlan is true and the message
    // is due after all, in the version with a link to the plan.
    isDue: ({ endDay, isBack, hasBegun, lacksPlan }) => endDay && isBack && (hasBegun || lacksPlan),
    content: (facts) => (facts.lacksPlan ? backWithoutPlan : back)(facts),
  },
];
