import { addressGate } from '@/app/core/openAddress';
import { getStore } from '@/app/core/storeHandle';
import { demoSlice } from '../state/demoSlice';

/** Nothing can ever be found below ".example". */
const SAMPLE = /^(https?:\/\/|mailto:)[^/?#]*\.example(?=[:/?#]|$)/i;

/** The demo's shops and help pages are samples, so the demo's toast is shown in place of a browser's error. */
export const sampleAddresses = addressGate.with({
  refuses(address) {
    const { dispatch, getState } = getStore();
    const isRefused = SAMPLE.test(address) && demoSlice.selectors.getIsDemoMode(getState());
    if (isRefused) dispatch(demoSlice.actions.setShowToast(true));
    return isRefused;
  },
});
