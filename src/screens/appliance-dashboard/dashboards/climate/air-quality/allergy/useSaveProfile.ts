/*
 * Gives the pages one `save` for a complete set of answers, along with the state of the running
 * change.
 */
import { useChange } from '@/_shared/blocks/change/useChange';
import { useAppDispatch } from '@/app/core/hooks';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { configSlice } from '@/services/configuration/state/configSlice';
import { sendMenuCommand } from '../../../../menus/power';
import { pollenLevelOf, saveRequestOf, type AllergyAnswers } from '../model/allergicProfile';
import type { AllergyParams } from '../model/routes';

/** Sends the profile to the appliance and the account. The success page opens after the account's response. */
export function useSaveProfile(params: AllergyParams) {
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress(params.activeApplianceId ?? undefined);
  const { submit, ...saving } = useChange({ isOnlyShownInDemo: true });

  function save(answers: AllergyAnswers) {
    // The result tells whether the change was sent, not whether the service accepted it.
    const isSent = submit(configSlice.actions.setAllergicProfile(saveRequestOf(answers, params)));
    // Skipped if nothing was sent, so the appliance doesn't get a pollen level from a save that
    // never started.
    if (isSent) dispatch(sendMenuCommand(macAddress, { pollenLevel: pollenLevelOf(answers) }));
  }
  return { save, ...saving };
}
