import { useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { demoSlice } from '@/appliances/state/demoSlice';
import { configSlice } from '@/services/configuration/state/configSlice';
import { sendMenuCommand } from '../../../../menus/power';
import { pollenLevelOf, saveRequestOf, type AllergyAnswers } from '../model/allergicProfile';
import type { AllergyParams } from '../model/routes';

const { actions, selectors } = configSlice;

/** Sends the profile to the appliance and the account. The success page opens after the account's response. */
export function useSaveProfile(params: AllergyParams) {
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress(params.activeApplianceId ?? undefined);
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);
  const isLoading = useAppSelector(selectors.getAllergicProfileLoader);
  const isUnsaved = useAppSelector(selectors.getAllergicProfileUnsaved);
  // The loader and the error flag are shared with the loading of the profile, and may come from an earlier visit.
  const [hasSent, setHasSent] = useState(false);

  function save(answers: AllergyAnswers) {
    if (isDemoMode) return void dispatch(demoSlice.actions.setShowToast(true));
    setHasSent(true);
    dispatch(sendMenuCommand(macAddress, { pollenLevel: pollenLevelOf(answers) }));
    dispatch(actions.setAllergicProfile(saveRequestOf(answers, params)));
  }
  return { save, isSaving: hasSent && isLoading, hasFailed: hasSent && isUnsaved };
}
