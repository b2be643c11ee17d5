import { concat, map, mergeMap, of, repeat } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { defineEpic } from '@/app/core/defineEpic';
import { logger } from '@/app/core/logger';
import { patience } from '@/app/core/patience';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { whenState } from '@/app/core/whenState';
import { sessionSlice } from '@/app/frame/state/sessionSlice';
import type { Appliance } from '@/appliances/model/Appliance';
import { isWashing } from '@/appliances/model/ApplianceType';
import { hasTrait } from '@/appliances/model/laundryTraits';
import type { Phase } from '@/appliances/model/phases/Phase';
import { reportedPhaseOf } from '@/appliances/model/phases/reportedPhaseOf';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { UiType, type Notice } from '@/notifications/model/Notice';
import { NoticeType } from '@/notifications/model/NoticeType';
import { notificationsSlice } from '@/notifications/state/notificationsSlice';
import { configSlice } from '@/services/configuration/state/configSlice';
import { utilsSlice } from '@/services/state/utilsSlice';
import { isCycleRunning, isIdle } from '../model/runningCycle';
import { amendedOption, getGoodnightOptionOf } from './goodnightThunks';
import { isGoodnightCommand, isPutOff, isResumeDue } from './model/morning';
import { isJustMorning, nightOf, UNANSWERED } from './model/night';

const { actions, selectors } = appliancesSlice;
const CHECK_EVERY_MS = 60_000;

const resumeNotice = (appliance: Appliance): Notice => ({
  type: NoticeType.RESUME_CYCLE_SPINNING_PHASE,
  uiType: UiType.IMMERSIVE_POPUP,
  title: 'WASHING_CMD&CTRL.DASHBOARD_MENU_MORE_GOODNIGHT.RESUME_CYCLE_IMMERSIVE_TITLE',
  message: 'WASHING_CMD&CTRL.DASHBOARD_MENU_MORE_GOODNIGHT.RESUME_CYCLE_IMMERSIVE_DESCRIPTION',
  cancelLabel: 'GLOBALS.GENERAL.NO_REMIND_ME_LATER',
  confirmLabel: 'GLOBALS.GENERAL.YES_RESUME_IT',
  macAddress: appliance.macAddress,
  cluster: '',
  deletable: true,
  userInfo: { applianceNickname: appliance.nickName },
});

function goodnightResumeCheck(state: AppState) {
  logger.log('[checking goodnight option]');
  if (utilsSlice.selectors.getIsOffline(state)) return [];
  return Object.values(selectors.getAppliances(state))
    .filter((appliance) =>
      isResumeDue({
        appliance,
        phase: selectors.getStatusOf(state, appliance.macAddress),
        option: getGoodnightOptionOf(state, appliance.macAddress),
      }),
    )
    .map((appliance) => notificationsSlice.actions.storeActiveNotification(resumeNotice(appliance)));
}

/** By its own report, as the status already says that it resumes. */
const isResting = (appliance: Appliance | undefined) => !!appliance && reportedPhaseOf(appliance) === 'GNPAUSE';

/**
 * Also true of a wash that somebody has resumed at the machine or from another phone. A scheduled one is still to rest, and
 * one that was paused by hand waits for somebody, too.
 */
const isRestOver = (phase: Phase | undefined) =>
  phase !== 'SCHEDULED' && phase !== 'PAUSE' && (isCycleRunning(phase) || isIdle(phase));

const isAnyResting = (state: AppState) => Object.values(selectors.getAppliancesStatus(state)).includes('GNPAUSE');

export const goodnightEpics = [
  // The timer only runs while a wash is paused for the night.
  defineEpic<{ type: string }>(
    'watchForMorning',
    [sessionSlice.actions.homeShown, actions.storeApplianceStatus, utilsSlice.actions.setInternetConnectionStatus],
    'latest',
    (_, state, getState) =>
      isAnyResting(state)
        ? untilSessionEnds(concat(of(undefined), patience(CHECK_EVERY_MS).pipe(repeat()))).pipe(
            mergeMap(() => goodnightResumeCheck(getState())),
          )
        : [],
  ),

  // The phone may have set the reminder before the app was closed for the night.
  defineEpic(
    'endMorningReminder',
    actions.storeApplianceStatus,
    'sideBySide',
    ({ payload: { macAddress, status } }, state) => {
      const stop = utilsSlice.actions.stopAccelerometerListening(macAddress);
      if (status === 'GNPAUSE')
        return untilSessionEnds(whenState((latest) => isRestOver(selectors.getStatusOf(latest, macAddress)))).pipe(
          map(() => stop),
        );
      const isWasher = isWashing(selectors.getAppliance(state, macAddress)?.applianceTypeName);
      const option = getGoodnightOptionOf(state, macAddress);
      return isWasher && isRestOver(status) && (isJustMorning(option) || isPutOff(option)) ? [stop] : [];
    },
  ),

  // Resets the answers of the previous night, and schedules a reminder on the phone for the morning.
  defineEpic('goodnightFollowUp', actions.commandAccepted, 'inTurn', ({ payload: { macAddress, command } }, state) => {
    const { startAccelerometer, stopAccelerometerListening } = utilsSlice.actions;
    const option = getGoodnightOptionOf(state, macAddress);
    const setReminder = (reminder: boolean) =>
      configSlice.actions.storeGoodnightBackgroundAlertReminder({ macAddress, reminder });

    if (command.commandName === 'startProgram' && isGoodnightCommand(command)) {
      const appliance = selectors.getAppliance(state, macAddress);
      const reminder = {
        macAddress,
        applianceNickname: appliance?.nickName,
        wakeUpTime: nightOf(option).morningTime,
        // Some series count to the end instead, which may only be in the morning.
        startsIn: hasTrait(appliance?.series, 'delaysItsEnd') ? 0 : Number(command.parameters.delayTime) || 0,
      };
      return [
        // Without the general option no record is created, as that would count as an answer to its first offer.
        ...(option?.enabled ? [amendedOption(state, macAddress, UNANSWERED)] : []),
        ...(demoSlice.selectors.getIsDemoMode(state) ? [] : [setReminder(true), startAccelerometer(reminder)]),
      ];
    }
    // After an ordinary pause in the evening, the wash still rests later.
    const endsTheRest =
      ['startProgram', 'stopProgram'].includes(command.commandName) ||
      (command.commandName === 'resumeProgram' && isResting(selectors.getAppliance(state, macAddress)));
    return endsTheRest ? [setReminder(false), stopAccelerometerListening(macAddress)] : [];
  }),
];
