import type { AppState } from '@/app/core/AppState';
import { defineEpic } from '@/app/core/defineEpic';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { mapApplianceAttributes } from '@/appliances/model/ApplianceCommands';
import { isRefrigerator, isTD } from '@/appliances/model/ApplianceType';
import { isTD4k1, isTDQirm } from '@/appliances/model/laundryTraits';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { TutorialParamsApplianceHelp as Tutorial } from '../model/TutorialParamsApplianceHelp';
import type { OfAppliance } from '../state/noticeRequests';
import { notificationsSlice } from '../state/notificationsSlice';
import { openPageOf } from './openPage';

const { actions } = notificationsSlice;
const { getAppliance, getCommandsOf } = appliancesSlice.selectors;

const SPRAY_ARMS = 'WASHING_CMD&CTRL.SPRAY_ARMS_CLEANING.TITLE';

/** `title` and `header` are text keys. */
const openHelp = (state: AppState, subject: OfAppliance, tutorial: string, title: string, header: string) =>
  openPageOf(state, subject, Screen.ApplianceHelp, {
    applianceId: subject.applianceId,
    activeAppliance: getAppliance(state, subject.applianceId) ?? {},
    tutorial,
    title,
    header: translate(header),
  });

/** Buttons that lead to the page where the thing is done. */
export const pageEpics = [
  defineEpic('openFilterCleaningEpic', actions.openFilterCleaningTutorial, 'latest', ({ payload }, state) => {
    const appliance = getAppliance(state, payload.applianceId);
    if (!appliance) return [];
    const attributes = mapApplianceAttributes(getCommandsOf(state, appliance.macAddress)?.applianceModel?.attributes);
    const isQirm = isTD(appliance.applianceTypeName) && isTDQirm(attributes);
    return openHelp(
      state,
      payload,
      isQirm ? Tutorial.FILTER_CLEANING_TD_QIRM : Tutorial.FILTER_CLEANING,
      'WASHING_CMD&CTRL.FILTER_CLEANING.TITLE',
      'WASHING_CMD&CTRL.FILTER_CLEANING.HEADER',
    );
  }),
  defineEpic('openSprayArmsCleaningEpic', actions.openSprayArmsCleaningTutorial, 'latest', ({ payload }, state) =>
    openHelp(state, payload, Tutorial.SPRAY_ARMS_CLEANING, SPRAY_ARMS, SPRAY_ARMS),
  ),
  defineEpic('openWaterTankTutorialEpic', actions.openWaterTankTutorial, 'latest', ({ payload }, state) => {
    const { applianceTypeName, series } = getAppliance(state, payload.applianceId) ?? {};
    const title = isTD4k1(applianceTypeName, series)
      ? 'PLOMB_CMD&CTRL.MAINTENANCE_WATER_TANK.TITLE_SLIDES_ERROR'
      : 'PLOMB_CMD&CTRL.MAINTENANCE_WATER_TANK.TEXT_ERROR';
    return openHelp(state, payload, Tutorial.WATER_TANK, title, 'GLOBALS.GENERAL.TROUBLESHOOTING');
  }),

  // These programs need an empty drum or a descaler, so their page is opened, which asks before the start.
  defineEpic('startAutoCleanEpic', actions.startAutoClean, 'latest', ({ payload }, state) =>
    openPageOf(state, payload, Screen.Maintenance),
  ),
  defineEpic('startLimestoneEpic', actions.startLimestone, 'latest', ({ payload }, state) =>
    openPageOf(state, payload, Screen.Maintenance),
  ),
  defineEpic('startNotificationCheckupEpic', actions.startNotificationCheckup, 'latest', ({ payload }, state) =>
    openPageOf(
      state,
      payload,
      isRefrigerator(getAppliance(state, payload.applianceId)?.applianceTypeName) ? 'SmartCheckUp' : Screen.Maintenance,
    ),
  ),
  defineEpic('startFavoriteCycle', actions.startFavoriteCycle, 'latest', ({ payload }, state) =>
    openPageOf(state, payload, 'Favourites'),
  ),
  defineEpic('recipeStepEndingEpic', actions.recipeStepEnding, 'latest', ({ payload }, state) =>
    openPageOf(state, payload, Screen.RecipeDetail, { fromDashboard: false, recipeId: payload.recipeId }),
  ),
];
