/*
 * Carries out what happens when a help flow ends. The model decides on a list of named steps, once
 * after the last slide and again after a confirmation, and the table here turns each name into an
 * action. `finish` starts the first list; if that includes `ask`, the page shows a question, and
 * its answer goes to `confirm` or `dismiss`.
 */
import { useState } from 'react';
import { AsyncStorageKeys } from '@/app/core/AsyncStorageKeys';
import { useAppDispatch } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { goHome } from '@/app/frame/navigation/goHome';
import type { CounterName } from '@/appliances/maintenance/model/ApplianceMaintenance';
import { maintenanceSlice } from '@/appliances/maintenance/state/maintenanceSlice';
import type { Appliance } from '@/appliances/model/Appliance';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { notificationsSlice } from '@/notifications/state/notificationsSlice';
import { usePageNotification } from '@/notifications/usePageNotification';
import { storage } from '@/platform/storage/storage';
import { resetActions } from '../maintenance/resetActions';
import { afterConfirmation, afterLastSlide, type EndStep, type Situation } from './model/endings';
import type { HelpEnding } from './model/HelpFlow';

const { goBack, isOpen, navigate, openInstead } = NavigationService;
const { startFilterCleanCompletedClaim } = notificationsSlice.actions;
const { TROUBLESHOOTING_FIRST_TIME_COMPLETED: FIRST_TIME } = AsyncStorageKeys;

type MaintenancePage = 'Maintenance' | 'MaintenanceAP' | 'MaintenanceAC';

/**
 * Types that aren't listed use the general maintenance page.
 */
const maintenancePages: Partial<Record<string, MaintenancePage>> = {
  AP: Screen.MaintenanceAP,
  AC: Screen.MaintenanceAC,
};

interface Ended {
  ending: HelpEnding;
  /**
   * Set for flows that end with a counter's reset; others leave it out.
   */
  counter?: CounterName;
  appliance: Appliance;
  errorCodes: readonly string[];
  hasCategory: boolean;
}

/** The end of a help flow: the question whether it's done, what is recorded, and where the person goes. */
export function useHelpEnding({ ending, counter, appliance, errorCodes, hasCategory }: Ended) {
  const dispatch = useAppDispatch();
  const notification = usePageNotification();
  const [isAsking, setIsAsking] = useState(false);
  const { macAddress, applianceTypeName: applianceType } = appliance;
  const maintenance = maintenancePages[applianceType] ?? Screen.Maintenance;

  // Removes the flow from the history, so that "back" on the next page doesn't return to it.
  const toDashboard = (screen?: MaintenancePage) =>
    openInstead(Screen.ApplianceDashboardWithTab, { activeApplianceId: macAddress, screen });
  // One counter can need several actions, which are dispatched in the order given.
  const reset = (counterName: CounterName) =>
    resetActions(appliance, counterName).forEach((action) => dispatch(action));

  // The record must cover each `EndStep`, so a new step without an action doesn't compile.
  const steps: Record<EndStep, () => unknown> = {
    back: goBack,
    // Only shows the question. The steps that follow it are worked out later, in `confirm`.
    ask: () => setIsAsking(true),
    // This question has its own popup and buttons, so it bypasses `isAsking` and `confirm`: yes
    // leads to the dashboard, later goes back.
    askAboutTank: () =>
      notification.immersivePopupV2(NotificationIds.WASH_ID.TD_WATER_TANK_FULL_CONFIRM_IMMERSIVE, {
        contents: [
          {
            title: translate('TROUBLESHOOTING:GENERAL:TD.4k1.POPUP_CONFIRM_TITLE_WATER_TANK_FULL'),
            description: translate('TROUBLESHOOTING:GENERAL:TD.4k1.POPUP_CONFIRM_DESCRIPTION_WATER_TANK_FULL'),
          },
        ],
        primaryButton: { label: translate('GLOBALS.GENERAL.YES_CONFIRM'), onPress: () => toDashboard() },
        secondaryButton: { label: translate('GLOBALS.GENERAL.WILL_DO_LATER'), onPress: goBack },
        onCloseHandler() {},
      }),
    toDashboard: () => toDashboard(),
    toMaintenanceTab: () => toDashboard(maintenance),
    // Prefers a maintenance page already in the history, the type's own before the general one.
    // For an AC that's `MaintenanceAC`, then `Maintenance`. If neither is open, the dashboard
    // replaces the flow and is given the type's page.
    toMaintenance() {
      // "More" opens the page that all types have.
      const opened = [maintenance, Screen.Maintenance].find(isOpen);
      if (opened) navigate(opened);
      else toDashboard(maintenance);
    },
    toHome: goHome,
    recordCoilDust: () => dispatch(maintenanceSlice.actions.putAsCleanCoilDustReminder(macAddress)),
    resetWaterFilter: () => reset('waterFilter'),
    // Without a counter nothing is reset, but the steps after it still run.
    resetCounter: () => counter && reset(counter),
    completeClaim: () => dispatch(startFilterCleanCompletedClaim({ applianceId: macAddress })),
    // Nobody waits for the write, so a failure is swallowed here rather than left as an unhandled
    // rejection. The flag then stays unset.
    recordFirstTroubleshooting: () => storage.setItem(FIRST_TIME, 'true').catch(() => {}),
  };

  async function carryOut(decide: (situation: Situation) => EndStep[]) {
    // Only the stored text "true" counts. A missing value or a failed read means that it's the
    // first time.
    const hasTroubleshotBefore = (await storage.getItem(FIRST_TIME).catch(() => null)) === 'true';
    // Read before any step runs, because the steps themselves change the history.
    const isInAppliance = isOpen(Screen.ApplianceDashboardWithTab) || isOpen(maintenance);
    // The steps are started in order without waiting for one another. A confirmed spray arm
    // cleaning, for example, runs `resetCounter` and then `toMaintenance`, or `toHome` if no page
    // of the appliance is open.
    for (const step of decide({ ending, applianceType, hasCategory, isInAppliance, errorCodes, hasTroubleshotBefore }))
      steps[step]();
  }

  return {
    isAsking,
    finish: () => void carryOut(afterLastSlide),
    dismiss: () => setIsAsking(false),
    // Closes the question at once, before the storage is read, so that it doesn't stay on screen
    // during the wait.
    confirm() {
      setIsAsking(false);
      void carryOut(afterConfirmation);
    },
  };
}
