/*
 * Asks at the start of a program whether the wash should rest at night, and turns the answer into
 * a changed start, an unchanged one or a cancelled one. The stored option decides between the
 * first offer, which can also enable the option for good, and the shorter question for those who
 * have enabled it. Both take their texts from one helper and return the button's name, which the
 * start question then interprets.
 */
import { timeText } from '@/app/core/dates';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { mixpanelCtaInteraction } from '@/appliances/analytics/events';
import { MixpanelCtaTypes } from '@/app/frame/analytics/model/vocabulary';
import { isWD, isWM } from '@/appliances/model/ApplianceType';
import { CANCEL, type Asking, type StartQuestion } from '@/appliances/start/askInTurn';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { ask } from '@/programs/start/ask';
import { withValues, type ProgramStart } from '@/programs/start/model/ProgramStart';
import { assetAddress } from '@/programs/start/assetAddress';
import { subjectOf } from '@/programs/start/subjectOf';
import { configSlice } from '@/services/configuration/state/configSlice';
import { amendedOption, getGoodnightOptionOf } from './goodnightThunks';
import { isGoodnightActivated, nightOf, nightValues, restsAtNight, settingsBody, UNANSWERED } from './model/night';

const { WASH_ID } = NotificationIds;

/**
 * The kind is part of the translation keys, so each value needs a _TITLE and a _DESCRIPTION. The
 * time filled in is the morning time.
 */
function pageOf({ getState, macAddress }: Asking, kind: 'IS_FIRST_TIME_IMMERSIVE' | 'MODAL') {
  const state = getState();
  const time = timeText(nightOf(getGoodnightOptionOf(state, macAddress)).morningTime);
  return {
    title: translate(`WASHING_CMD&CTRL.DASHBOARD_MENU_MORE_GOODNIGHT.${kind}_TITLE`),
    description: translate(`WASHING_CMD&CTRL.DASHBOARD_MENU_MORE_GOODNIGHT.${kind}_DESCRIPTION`, { time }),
    mediaUrl: assetAddress(state, 'WD_WM.GOODNIGHT_IMMERSIVE_POPUP'),
  };
}

/** "Yes" enables the option with the default times. */
async function showFirstTimeModal(asking: Asking) {
  const { macAddress, dispatch, getState } = asking;
  const answer = await ask(asking, {
    id: WASH_ID.GOODNIGHT_OPTION_IMMERSIVE_IS_FIRST_TIME,
    ...pageOf(asking, 'IS_FIRST_TIME_IMMERSIVE'),
    buttons: {
      rest: 'WASHING_CMD&CTRL.DASHBOARD_MENU_MORE_GOODNIGHT.IS_FIRST_TIME_IMMERSIVE_BTN_CONFIRM',
      settings: 'GLOBALS.GENERAL.GO_TO_MY_SETTINGS',
      goOn: 'GOODNIGHT.RUN_THROUGH',
    },
    canBeHidden: { label: 'WASHING_CMD&CTRL.GENERAL.QUIT_CHECKBOX' },
  });
  // Closing the offer is counted as declining it, though it also cancels the start.
  if (answer === 'closed' || answer === 'goOn') mixpanelCtaInteraction({ ctaType: MixpanelCtaTypes.NO_GN_OPTION });
  if (answer === 'rest') {
    mixpanelCtaInteraction({ ctaType: MixpanelCtaTypes.ACTIVATE_GN_OPTION_DEFAULT });
    const goodnightOptions = settingsBody(true, nightOf(getGoodnightOptionOf(getState(), macAddress)));
    // UNANSWERED is spread last so that answers from an earlier night don't remain in the stored
    // record.
    dispatch(amendedOption(getState(), macAddress, { ...goodnightOptions, ...UNANSWERED }));
    dispatch(configSlice.actions.setGoodnightOptions({ macAddress, goodnightOptions }));
  }
  return answer;
}

async function openGoodnightOptionModal(asking: Asking) {
  const { macAddress, dispatch, getState } = asking;
  const answer = await ask(asking, {
    id: WASH_ID.GOODNIGHT_OPTION_IMMERSIVE_START,
    ...pageOf(asking, 'MODAL'),
    buttons: {
      rest: 'REF.PERSONAL_PROFILE.MODAL_CONFIRM',
      goOn: 'GOODNIGHT.RUN_THROUGH',
      settings: 'GLOBALS.GENERAL.GO_TO_MY_SETTINGS',
    },
  });
  // Only the refusal is noted and the option stays enabled, so the question returns on another
  // night.
  if (answer === 'goOn') dispatch(amendedOption(getState(), macAddress, { isIgnoredByUser: true }));
  return answer;
}

/**
 * At night, offers to pause the wash before the spin. If the person opens the settings instead, the program is started
 * from there.
 */
export const showGoodNightModal: StartQuestion<ProgramStart> = async (start, asking) => {
  const { state, appliance, program, values, minutes } = subjectOf(start, asking);
  const { applianceTypeName: type, macAddress } = appliance;
  const option = getGoodnightOptionOf(state, macAddress);
  // Holds only the night flag that this program's command has. For a command without one it's
  // empty, so restsAtNight is false below and nothing is asked.
  const resting = nightValues(values, true);
  const applies = isGoodnightActivated(isWM(type) || isWD(type), program, option) && restsAtNight(resting);
  // A start that already has its night flag on needs no question.
  if (!applies || restsAtNight(values)) return start;

  const answer = await (option?.enabled ? openGoodnightOptionModal : showFirstTimeModal)(asking);
  if (answer === 'settings')
    NavigationService.navigate('GoodnightSettings', { command: start.selected, cycleDuration: minutes });
  // The settings screen starts the program itself, so going on here as well would start it twice.
  if (answer === 'settings' || answer === 'closed') return CANCEL;
  return answer === 'rest' ? withValues(start, resting) : start;
};

/** When a program is repeated, the night pause is switched off, as it may be daytime. */
export const withoutLastNight: StartQuestion<ProgramStart> = (start) =>
  withValues(start, nightValues(start.selected.command.parameters, false));
