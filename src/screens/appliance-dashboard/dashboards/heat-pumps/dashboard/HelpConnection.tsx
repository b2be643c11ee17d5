/*
 * Makes a help popup due while the store holds a timeout error for the heat pump. A fixed
 * description turns facts into texts and buttons, and the component supplies these facts from the
 * store and as callbacks. The person can open the troubleshooting guide or have the last command
 * sent again.
 */
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { TutorialParamsApplianceHelp } from '@/notifications/model/TutorialParamsApplianceHelp';
import { DuePopup } from '../../../components/DuePopup';
import type { DashboardPopup } from '../../../model/DashboardPopup';

interface Facts {
  isSilent: boolean;
  tryAgain: () => void;
  forget: () => void;
}

/**
 * The button text is translated when help is opened, not when the module loads.
 */
const openHelp = () =>
  NavigationService.navigate(Screen.ApplianceHelp, {
    tutorial: TutorialParamsApplianceHelp.TROUBLESHOOTING,
    buttonTextDone: translate('GLOBALS.GENERAL.OK_DONE_2'),
    currentSlide: 1,
    totalSlides: 0,
  });

/**
 * Defined outside the component, so it's the same object on every render. Whatever varies comes in
 * through the facts.
 */
const helpPopup: DashboardPopup<Facts> = {
  id: NotificationIds.ATW_ID.HELP_CONNECTION,
  isDue: ({ isSilent }) => isSilent,
  content: ({ tryAgain, forget }) => ({
    title: translate('ATW.DASHBOARD.HELP.TITLE'),
    description: translate('ATW.DASHBOARD.HELP.DESCRIPTION'),
    primaryButtonText: translate('ATW.DASHBOARD.HELP.BUTTON'),
    secondaryButtonText: translate('GLOBALS.GENERAL.TRY_AGAIN'),
    onPressPrimaryButton: openHelp,
    onPressSecondaryButton: tryAgain,
    completeImmersivePopup: forget,
  }),
};

/** Offers help if the heat pump hasn't responded to a command. */
export function HelpConnection({ macAddress }: { macAddress: string }) {
  const dispatch = useAppDispatch();
  const { actions, selectors } = appliancesSlice;
  // Only undefined means that there is no timeout; an empty value would still count as one.
  const isSilent = useAppSelector((state) => selectors.getTimeoutErrorOf(state, macAddress) !== undefined);
  const facts = {
    isSilent,
    tryAgain: () => void dispatch(actions.sendApplianceLastCommand(macAddress)),
    // Passes the address alone, without an error to store for it.
    forget: () => void dispatch(actions.storeApplianceTimeoutError({ macAddress })),
  };
  return <DuePopup popup={helpPopup} facts={facts} />;
}
