/*
 * True while appliance requests run. Retrieving appliances counts in demo mode too, but not behind
 * the welcome modal; a disenrolment or a retrieval of commands counts only outside demo mode.
 */
import { authSlice } from '@/account/state/authSlice';
import { useAppSelector } from '@/app/core/hooks';
import { loadersSlice } from '@/app/frame/state/loadersSlice';
import { demoSlice } from '@/appliances/state/demoSlice';

export const useIsLoadingApplianceHub = () =>
  useAppSelector((state) => {
    const { retrieveAppliances, disenrollAppliance, retrieveCommands } = loadersSlice.selectors.mainSelector(state);
    if (retrieveAppliances && !authSlice.selectors.isShowWelcomeModal(state)) return true;
    return !demoSlice.selectors.getIsDemoMode(state) && Boolean(disenrollAppliance || retrieveCommands);
  });
