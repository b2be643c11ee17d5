/*
 * Asks two questions before a start: whether to go on although rain is forecast for the program's
 * end, and whether the appliance is ready. Both read the facts through `subjectOf`, ask through
 * `ask`, and return either a start to continue with or `CANCEL`. The weather question marks an
 * accepted start with `badWeather`. If the person would rather wait, it hands the command to
 * `postpone` and cancels the present start.
 */
import { dateText, timeOfDay, timeText } from '@/app/core/dates';
import { MINUTE_MS } from '@/app/core/durations';
import { translate } from '@/app/core/translate';
import { isTD, isWD, isWM } from '@/appliances/model/ApplianceType';
import { hasTrait } from '@/appliances/model/laundryTraits';
import { CANCEL, type StartQuestion } from '@/appliances/start/askInTurn';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { DRY_KEYS } from '@/programs/engine/model/definitions';
import { isOn } from '@/programs/engine/model/values';
import { isRcOn } from '@/screens/appliance-dashboard/dashboards/laundry/model/isRcOn';
import { hasDryer } from '@/screens/appliance-dashboard/dashboards/laundry/state/hasDryer';
import { washingSlice } from '@/screens/appliance-dashboard/dashboards/laundry/state/washingSlice';
import { utilsSlice } from '@/services/state/utilsSlice';
import { ask } from '../ask';
import { Step, stepDescriptions, stepsGeneralTexts } from '../model/confirmationTexts';
import type { ProgramStart } from '../model/ProgramStart';
import { rainAt } from '../model/rainAt';
import { subjectOf, type Subject } from '../subjectOf';

const { WASH_ID } = NotificationIds;

/** False if the program dries or the home has a dryer, as the laundry then isn't hung out. */
const mindsTheWeather = ({ state, appliance, type, values, isCare }: Subject) =>
  !isCare &&
  (isTD(type) ||
    ((isWM(type) || isWD(type)) &&
      !DRY_KEYS.some((key) => isOn(values[key])) &&
      !hasDryer(state, appliance.macAddress)));

/**
 * Estimates the end as a timestamp in milliseconds, from a delay and a duration in minutes. With
 * the trait `delaysItsEnd` the delay already includes the run: a delay of 180 and a program of 120
 * end in 180 minutes, otherwise in 300. `Math.max` covers a delay shorter than the program, which
 * can't end before it has run. Dryers add the two even with the trait.
 */
function endOf({ type, appliance, values, minutes = 0 }: Subject) {
  const delay = Number(values.delayTime) || 0;
  const countsToTheEnd = !isTD(type) && hasTrait(appliance.series, 'delaysItsEnd');
  return Date.now() + (countsToTheEnd ? Math.max(delay, minutes) : delay + minutes) * MINUTE_MS;
}

const weekdayAndTime = (moment: number) => `${dateText(moment, { weekday: 'long' })}, ${timeText(timeOfDay(moment))}`;

/** Warns of rain at the end of the program, and offers to put it off. */
export const showBadWeatherModal: StartQuestion<ProgramStart> = async (start, asking) => {
  const { macAddress } = asking;
  const subject = subjectOf(start, asking);
  const { state, type } = subject;
  // The forecast is looked up only if the weather matters to this load. If it doesn't reach as far
  // as the program's end, `rainAt` gives undefined and the start goes on unasked.
  const rain = mindsTheWeather(subject) && rainAt(utilsSlice.selectors.forecast(state)[macAddress], endOf(subject));
  if (!rain) return start;

  const step = start.hasPostponed ? Step.POSTPONED : Step.BAD_WEATHER;
  const { stepTitles, stepConfirmText, stepCancelText } = stepsGeneralTexts(type);
  const ignoreBadWeather = washingSlice.selectors.getEcoDelayStartOf(state, macAddress)?.isActive;
  const isPostponingDisabled = !subject.canWait;
  // Four conditions must hold: the eco delay isn't active, the program can wait, it hasn't been
  // postponed yet, and the caller has passed `postpone`. If one fails, the second button reads as
  // a plain cancel.
  const offersLater = !ignoreBadWeather && !isPostponingDisabled && !start.hasPostponed && !!start.postpone;
  const answer = await ask(asking, {
    id: WASH_ID.BAD_WEATHER_MODAL,
    title: translate(stepTitles[step]),
    description: isPostponingDisabled
      ? translate('WASHING_CMD&CTRL.SCHEDULE_CYCLE_WEATHER.POSTPONED_DISABLED_DESCRIPTION')
      : stepDescriptions(type, rain.until ? weekdayAndTime(rain.until) : undefined)[step],
    illustrationName: start.hasPostponed ? undefined : 'THUNDERSTORM',
    buttons: {
      goOn: ignoreBadWeather ? 'GLOBALS.GENERAL.CONTINUE_ANYWAY' : stepConfirmText[step],
      cancel: stepCancelText[offersLater ? Step.BAD_WEATHER : Step.POSTPONED],
    },
    canBeHidden: true,
  });
  // `cancel` means "postpone" only if that was offered. The present start ends in either case,
  // since `postpone` continues from `start.selected` on its own screen. Closing the dialog cancels
  // without opening that screen.
  if (answer === 'cancel' && offersLater) start.postpone?.(true, start.selected, subject.minutes);
  // A warning that the person has hidden counts as consent, so `badWeather` is set then too.
  return answer === 'goOn' || answer === 'hidden' ? { ...start, badWeather: true } : CANCEL;
};

/**
 * A last reminder to load the appliance and to enable remote control on it. Whoever has hidden it is still asked whether
 * the appliance is empty, before a program that would harm a load.
 */
export const showStartReminder: StartQuestion<ProgramStart> = async (start, asking) => {
  const { state, type, appliance, isCare } = subjectOf(start, asking);
  const isDemo = demoSlice.selectors.getIsDemoMode(state);
  const phase = appliancesSlice.selectors.getStatusOf(state, asking.macAddress);
  // In demo mode a dryer counts as listening, so it gets the question about its load instead of
  // the hint about remote control.
  const dryerWontListen = isTD(type) && !isDemo && !isRcOn(appliance, phase);
  const asksForLoad = isTD(type) && !dryerWontListen && !isCare;
  const reminder = isCare ? translate('START.REMINDER.EMPTY') : stepDescriptions(type)[Step.REMINDER];
  const { stepTitles, stepConfirmText } = stepsGeneralTexts(type);
  const cancel = isDemo ? 'GLOBALS.DEMO.MODAL_SECONDARY_BUTTON' : 'GLOBALS.GENERAL.CANCEL';

  const answer = await ask(asking, {
    id: isCare ? WASH_ID.MAINTENANCE_EMPTY_BASKET : WASH_ID.PROGRAM_CYCLE_DETAIL_IMMERSIVE_START,
    title: translate(stepTitles[Step.REMINDER]),
    description: dryerWontListen ? translate('TD_CMD&CTRL.SCHEDULE_CYCLE.REMOTE_CONTROL_SUBTITLE') : reminder,
    buttons: asksForLoad
      ? { start: 'GLOBALS.GENERAL.ITS_LOAD', cancel: 'GLOBALS.GENERAL.CANCEL_CYCLE' }
      : { start: stepConfirmText[Step.REMINDER], cancel },
    canBeHidden: !isCare,
  });
  return answer === 'start' || answer === 'hidden' ? start : CANCEL;
};
