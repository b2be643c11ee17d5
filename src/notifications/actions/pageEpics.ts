/*
 * Leads from the button of a notice to a page of the app, where the person goes on. Help pages
 * take the longer way through `openHelp`, which waits for the appliance's programs before it
 * chooses the content; the other pages are opened at once from the current state. Both ways end in
 * `openPageOf`, which opens nothing while another appliance, or another unit than the one named,
 * is active.
 */
import { mergeMap, timer } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { defineEpic } from '@/app/core/defineEpic';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { mapApplianceAttributes } from '@/appliances/model/ApplianceCommands';
import { isRefrigerator, isTD } from '@/appliances/model/ApplianceType';
import { isTD4k1, isTDQirm } from '@/appliances/model/laundryTraits';
import { PATIENCE_FOR_PAGE_MS, whenProgramsHaveCome } from '@/appliances/start/whenProgramsHaveCome';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { TutorialParamsApplianceHelp as Tutorial } from '../model/TutorialParamsApplianceHelp';
import type { OfAppliance } from '../state/noticeRequests';
import { notificationsSlice } from '../state/notificationsSlice';
import { openPageOf } from './openPage';

const { actions } = notificationsSlice;
const { getAppliance, getCommandsOf } = appliancesSlice.selectors;

/**
 * One key for both the title and the header of this help.
 */
const SPRAY_ARMS = 'WASHING_CMD&CTRL.SPRAY_ARMS_CLEANING.TITLE';

interface Help {
  tutorial: string;
  /** Text keys. */
  title: string;
  /**
   * Translated in `openHelp` before the page is opened, whereas `title` is handed on as a key.
   */
  header: string;
}

/**
 * Which help it is, and its steps, depend on how the appliance is built. The notice may have started the app, so that's
 * waited for, one tick later, as the opened dashboard asks for it too.
 */
function openHelp(subject: OfAppliance, getState: () => AppState, helpOf: (state: AppState) => Help) {
  // `helpOf` is a function, not a value, so that it can be asked after the wait with the state of
  // that moment.
  const { applianceId } = subject;
  // Takes no argument, so the result of the wait is ignored: the help opens whether or not the
  // programs have come. A command would be refused in that case, but a page can do without them.
  const open = () => {
    const state = getState();
    const { header, ...help } = helpOf(state);
    // An appliance that is no longer in the state gives an empty object, so the page still
    // receives one.
    const activeAppliance = getAppliance(state, applianceId) ?? {};
    const params = { ...help, applianceId, activeAppliance, header: translate(header) };
    // The active appliance is checked here, after the wait. If the person has meanwhile gone to
    // another one, the list is empty and they stay where they are.
    return openPageOf(state, subject, Screen.ApplianceHelp, params);
  };
  return untilSessionEnds(
    timer(0).pipe(
      mergeMap(() => whenProgramsHaveCome(applianceId, { patienceMs: PATIENCE_FOR_PAGE_MS })),
      mergeMap(open),
    ),
  );
}

/** Buttons that lead to the page where the thing is done. */
export const pageEpics = [
  defineEpic('openFilterCleaningEpic', actions.openFilterCleaningTutorial, 'latest', ({ payload }, state, getState) => {
    // Looked up when the button is pressed: for an unknown appliance there is no wait and no page.
    const appliance = getAppliance(state, payload.applianceId);
    if (!appliance) return [];
    return openHelp(payload, getState, (now) => {
      // Attributes are read from `now`, the state after the wait, as they come with the
      // appliance's commands. The state at the press may not hold them yet.
      const attributes = mapApplianceAttributes(getCommandsOf(now, appliance.macAddress)?.applianceModel?.attributes);
      // Both have to hold. Without attributes of that kind, or for another type of appliance, the
      // general tutorial is shown.
      const isQirm = isTD(appliance.applianceTypeName) && isTDQirm(attributes);
      return {
        tutorial: isQirm ? Tutorial.FILTER_CLEANING_TD_QIRM : Tutorial.FILTER_CLEANING,
        title: 'WASHING_CMD&CTRL.FILTER_CLEANING.TITLE',
        header: 'WASHING_CMD&CTRL.FILTER_CLEANING.HEADER',
      };
    });
  }),
  defineEpic('openSprayArmsCleaningEpic', actions.openSprayArmsCleaningTutorial, 'latest', ({ payload }, _, getState) =>
    openHelp(payload, getState, () => ({
      tutorial: Tutorial.SPRAY_ARMS_CLEANING,
      title: SPRAY_ARMS,
      header: SPRAY_ARMS,
    })),
  ),
  defineEpic('openWaterTankTutorialEpic', actions.openWaterTankTutorial, 'latest', ({ payload }, state, getState) => {
    // Type and series belong to the appliance itself, not to its commands, so the title can be
    // settled before the wait. For an unknown appliance both are undefined.
    const { applianceTypeName, series } = getAppliance(state, payload.applianceId) ?? {};
    const title = isTD4k1(applianceTypeName, series)
      ? 'PLOMB_CMD&CTRL.MAINTENANCE_WATER_TANK.TITLE_SLIDES_ERROR'
      : 'PLOMB_CMD&CTRL.MAINTENANCE_WATER_TANK.TEXT_ERROR';
    const help = { tutorial: Tutorial.WATER_TANK, title, header: 'GLOBALS.GENERAL.TROUBLESHOOTING' };
    return openHelp(payload, getState, () => help);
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
