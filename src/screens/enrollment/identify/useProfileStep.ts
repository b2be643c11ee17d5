/*
 * Decides whether the contact data is needed, then checks and saves it. isProfileWanted answers
 * the first question from the state alone; the hook does the rest and keeps the problems for the
 * page to show. A successful save sets contactIsKnown before calling onSaved.
 */
import { useState } from 'react';
import { firstValueFrom } from 'rxjs';
import { personalValue } from '@/account/session/personalStorage';
import type { AppState } from '@/app/core/AppState';
import { useAppDispatch } from '@/app/core/hooks';
import { logger } from '@/app/core/logger';
import { bareNumber, isPhoneNumber } from '@/app/core/phoneNumber';
import { translate } from '@/app/core/translate';
import { configSlice } from '@/services/configuration/state/configSlice';
import { httpClients } from '@/services/httpClients';
import { utilsSlice } from '@/services/state/utilsSlice';
import { isListedIn } from '../model/warranty';
import { enrollmentSelectors as selectors } from '../state/enrollmentSlice';

export interface Profile {
  phoneNumber: string;
  /** Null until the person has chosen. */
  addressConsent: boolean | null;
}

const { setInfinityLoader } = configSlice.actions;
const { setUserProfile } = utilsSlice.actions;

/** Whether this person has left their contact data with an earlier appliance. */
export const contactIsKnown = personalValue<true>('enrollment.contact');

/** For some types in some countries, the warranty service needs the owner's contact data. */
export function isProfileWanted(state: AppState) {
  // All conditions must hold: a new enrollment without an owner, no firmware update, and both type
  // and country listed. The configuration may be absent, hence the optional access.
  const wanted = configSlice.selectors.getWarrantyDataEnrollmentRequest(state);
  return (
    !selectors.isChangeWifiOnly(state) &&
    !selectors.getOwner(state) &&
    !utilsSlice.selectors.isFirmwareUpdate(state) &&
    isListedIn(wanted?.applianceType, selectors.getApplianceTypeName(state)) &&
    isListedIn(wanted?.country, utilsSlice.selectors.getJWTCountry(state))
  );
}

export function useProfileStep(onSaved: () => void) {
  const dispatch = useAppDispatch();
  const [problems, setProblems] = useState<{ phone?: boolean; consent?: boolean; isRefused?: boolean }>({});

  async function updateCurrentUserProfile({ phoneNumber, addressConsent }: Profile) {
    const phone = !isPhoneNumber(phoneNumber);
    // Replaces the whole object, so a refusal from the previous attempt disappears as well.
    setProblems({ phone, consent: addressConsent === null });
    if (phone || addressConsent === null) return;

    // Shown after the checks, because their early return would otherwise leave the loader on.
    dispatch(setInfinityLoader({ show: true, title: translate('GENERAL.SAVING_DATA.LOADER') }));
    // Becomes false for status 200, { answer } for any other status and { error } if the request
    // fails. As a rejection is turned into a value, the lines that hide the loader are reached in
    // that case too.
    const failure = await firstValueFrom(
      httpClients.userMicroservice.updateCurrentUserProfile({ phoneNumber: bareNumber(phoneNumber), addressConsent }),
    ).then(
      (answer) => answer.status !== 200 && { answer },
      (error: unknown) => ({ error }),
    );
    if (failure) {
      logger.warn('Uncaught error in epic updateCurrentUserProfileEpic:', failure);
      setProblems({ isRefused: true });
    } else {
      // Not awaited, so a slow storage doesn't delay the next step.
      void contactIsKnown.set(true);
      onSaved();
    }
    // Runs after both outcomes, with error true for a refusal and false for a save.
    dispatch(setUserProfile({ error: !!failure }));
    dispatch(setInfinityLoader({ show: false }));
  }

  return { problems, updateCurrentUserProfile };
}
