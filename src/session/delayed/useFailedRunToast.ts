import { useEffect, useEffectEvent } from 'react';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { getStore } from '@/app/core/storeHandle';
import { translate } from '@/app/core/translate';
import { claim, claimLoss } from '@/appliances/claimFailure';
import { getApplianceLabel } from '@/appliances/model/applianceNames';
import { wasNotCarriedOut } from '@/appliances/model/commandProblems';
import { isProgramCommand } from '@/appliances/model/optimisticStatus';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { useNotification } from '@/notifications/useNotification';

const { getAppliance, getCommandFailures, getCommandProblemOf, getFailedCommandOf, getTimeoutErrors, getWishesOf } =
  appliancesSlice.selectors;

/** Longer than other toasts: an oven that wasn't stopped goes on heating. */
const SHOWN_MS = 20_000;

/**
 * Tells that a program wasn't started, paused or stopped, if the open page doesn't, and that an appliance is gone: its
 * pages close. After an ignored stop also that something wasn't set.
 */
export function useFailedRunToast() {
  const { toastMessageV2 } = useNotification();
  const failures = useAppSelector(getCommandFailures);
  const timeouts = useAppSelector(getTimeoutErrors);

  const tell = useEffectEvent((macAddress: string) => {
    const state = getStore().getState();
    // The appliance's note doesn't tell what has failed after a stop that was ignored.
    const later = getCommandFailures(state)[macAddress]?.later;
    const problem = later?.problem ?? getCommandProblemOf(state, macAddress);
    const sent = later?.command ?? getFailedCommandOf(state, macAddress);
    const name = getApplianceLabel(getAppliance(state, macAddress));
    if (problem === 'APPLIANCE_GONE') {
      const text = translate('APPLIANCE_COMMAND.GONE', { name });
      if (claimLoss(macAddress)) toastMessageV2('', { text, timeout: SHOWN_MS });
      return;
    }
    const isSetting = !!sent && !isProgramCommand(sent.commandName);
    if (!problem || !sent || (isSetting && !later) || !claim(sent)) return;
    // Its control shows the failure itself.
    const wishes = getWishesOf(state, macAddress);
    if (isSetting && Object.keys(sent.parameters ?? {}).some((setting) => wishes?.[setting])) return;
    toastMessageV2('', {
      text: translate(wasNotCarriedOut(problem) ? 'APP.COMMAND_FAILED' : 'APP.COMMAND_UNCONFIRMED', { name }),
      timeout: SHOWN_MS,
      action: {
        label: translate('GLOBALS.GENERAL.VIEW_APPLIANCE'),
        onPress: () =>
          NavigationService.navigate(Screen.ApplianceDashboardWithTab, {
            macAddress,
            screen: Screen.ApplianceDashboard,
          }),
      },
    });
  });
  useEffect(() => {
    Object.keys({ ...failures, ...timeouts }).forEach((macAddress) => tell(macAddress));
  }, [failures, timeouts]);
}
