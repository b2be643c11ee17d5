import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice } from '@/app/core/defineSlice';

interface PrivacyAgree {
  /** With `confirmed` false, the dashboard asks for the consent to allergy data. */
  firstTime: boolean;
  confirmed: boolean;
}

interface AirPurifierState {
  /** The person's consents; the first one is that to allergy data. */
  agreement?: { Special_consent_1__pc?: boolean };
  privacyAgree: PrivacyAgree;
}

const initialState: AirPurifierState = { privacyAgree: { firstTime: false, confirmed: false } };

export const airPurifierSlice = defineSlice({
  name: 'airPurifier',
  initialState,
  reducers: {
    setPrivacyAgree(state, { payload }: PayloadAction<PrivacyAgree>) {
      state.privacyAgree = payload;
    },
  },
  selectors: {
    getAgreement: (state) => state.agreement,
    getPrivacyAgree: (state) => state.privacyAgree,
  },
});
