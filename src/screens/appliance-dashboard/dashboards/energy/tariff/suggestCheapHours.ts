/*
 * Asks a person who starts a dryer whether to wait for cheaper hours. The checks come first, and
 * if one of them fails the start is returned unchanged and goes ahead. After the popup, 'now'
 * continues the start, while waiting sends a command for the suggested time and cancels the
 * immediate start.
 */
import { translate } from '@/app/core/translate';
import { isTD } from '@/appliances/model/ApplianceType';
import { CANCEL, type StartQuestion } from '@/appliances/start/askInTurn';
import { getCurrentApplianceTypeOptions } from '@/appliances/state/activeAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import type { ProgramStart } from '@/programs/start/model/ProgramStart';
import { ifStillFree } from '@/programs/start/questions/ifStillFree';
import { subjectOf } from '@/programs/start/subjectOf';
import { configSlice } from '@/services/configuration/state/configSlice';
import { getHasTariff } from '../state/getHasTariff';

/**
 * If a dryer is started while energy is expensive, the next cheap hours are suggested. If the person accepts, the start
 * is delayed.
 */
export const suggestCheapHours: StartQuestion<ProgramStart> = async (start, asking) => {
  const { state, type, machine, minutes, offers } = subjectOf(start, asking);
  const tariff = configSlice.selectors.getSmartTariffOptions(state).energyTariff;
  if (demoSlice.selectors.getIsDemoMode(state)) return start;
  // Besides a dryer and a provider with hourly prices, this needs loaded prices and a program that
  // offers `delayTime`, since the delay couldn't be sent without it.
  if (!isTD(type) || !getHasTariff(state) || !tariff?.length || !offers('delayTime')) return start;

  // Imported only after the checks, so that other starts don't have to load the chart.
  const { cheapStartOf } = await import('./cheapStartOf');
  const suggestion = cheapStartOf(tariff, {
    selectedCommand: start.selected,
    cycleDuration: minutes,
    activeAppliance: machine.appliance,
    applianceCommands: machine.commands,
    currentApplianceOptions: getCurrentApplianceTypeOptions(state),
  });
  // Waiting would save nothing, so there is no question to ask.
  if (!suggestion) return start;

  const answer = await asking.popup<'wait' | 'now'>((say) => ({
    id: NotificationIds.WASH_ID.SMART_TARIFF_SUGGESTED_TIME,
    notificationTypes: 'immersivePopup',
    props: {
      title: translate('SMART_SOLAR.SMART_TARIFF.SUGGESTION_TITLE'),
      children: suggestion.view,
      primaryButtonText: translate('SMART_SOLAR.SMART_TARIFF.SUGGESTION_WAIT'),
      secondaryButtonText: translate('WASHING_CMD&CTRL.COMMANDS.START_NOW'),
      onPressPrimaryButton: () => say('wait'),
      onPressSecondaryButton: () => say('now'),
    },
  }));
  // The start goes on with `badWeather` turned off.
  if (answer === 'now') return { ...start, badWeather: false };
  // The suggested hours may have passed while the popup was open.
  if (answer === 'wait' && suggestion.start <= Date.now()) return suggestCheapHours(start, asking);
  // The popup may have been open for a while, so `ifStillFree` is asked again before the command
  // is built. `request` stays false for any answer other than 'wait'.
  const request = answer === 'wait' && ifStillFree(start, asking) !== CANCEL && suggestion.request();
  if (request) asking.dispatch(appliancesSlice.actions.sendApplianceCommand(request));
  // Reached after every answer but 'now', whether or not a command was sent. Returning `start`
  // here would run the dryer at once as well.
  return CANCEL;
};
