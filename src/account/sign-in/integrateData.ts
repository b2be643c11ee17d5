import { firstValueFrom } from 'rxjs';
import type { AppThunk } from '@/app/core/storeHandle';
import { utilsSlice } from '@/services/state/utilsSlice';
import { AuthDataService } from '../session/AuthDataService';
import { enterSession } from '../session/enterSession';
import type { AuthData, UserInfo } from '../model/AuthData';
import { patchPersonAccount } from '../profile/patchPersonAccount';
import { authSlice } from '../state/authSlice';

/** The answers that a person's CRM account lacks. */
export interface MissingData {
  country: string;
  marketing: boolean;
  privacyThirdParties: boolean;
}

/**
 * Saves the missing data to the person's account, and then completes the sign-in. The person's data is only stored
 * after that: if the form is left before, nobody is signed in at the next start.
 */
export const integrateData =
  (data: MissingData, userInfo: UserInfo, authData: AuthData | undefined): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { sfPersonAccountId, sfAccessToken } = userInfo;
    if (!sfPersonAccountId || !sfAccessToken) throw new Error('The person has no CRM account');
    const session = AuthDataService.getInstance();
    if (authData) await firstValueFrom(session.updateAuthData(authData), { defaultValue: undefined });
    const sessionId = session.getAuthData()?.sessionId;
    const { policies } = authSlice.selectors.getApplicationProfile(getState()) ?? {};
    await patchPersonAccount(
      { sfPersonAccountId, sfAccessToken },
      {
        Country_ISO_Code_1__c: data.country,
        Privacy_clearance_2__pc: data.marketing,
        Privacy_clearance_3__pc: data.privacyThirdParties,
        Accepted_Privacy_Version__pc: policies?.termsAndCondition?.privacy_version,
        Requires_Progressive_Login__pc: false,
      },
    );
    // The person may have gone back, and somebody else signed in.
    if (session.getAuthData()?.sessionId !== sessionId) return;
    if (data.country) dispatch(utilsSlice.actions.storeJwtCountry(data.country));
    dispatch(authSlice.actions.setDataIntegrationRequired(false));
    await dispatch(enterSession(userInfo));
  };
