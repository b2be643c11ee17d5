/*
 * Gathers the consent flags for personal temperatures, the actions that change them, and the page
 * that a press should open. The flags come from hook selectors and therefore follow renders, while
 * `getNavigatePage` asks the store at the moment of the call.
 */
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { getStore } from '@/app/core/storeHandle';
import { utilsSlice } from '@/services/state/utilsSlice';
import { myPersonalTemperatureTemp } from '../refrigeratorMenus';
import { refrigeratorSlice } from '../state/refrigeratorSlice';

const { actions, selectors } = refrigeratorSlice;

/** The consent that is needed for personal temperatures. */
export function useProfileTemperaturePrivacy() {
  const dispatch = useAppDispatch();
  // The setters wrap each dispatch in `void`, so callers get no result to await; they see the
  // outcome through the flags.
  return {
    jwtCountry: useAppSelector(utilsSlice.selectors.getJWTCountry),
    privacyRead: useAppSelector(selectors.getProfileTemperaturePrivacyRead),
    privacyAgreed: useAppSelector(selectors.getProfileTemperaturePrivacyAgreed),
    storePrivacyRead: (isRead: boolean) => void dispatch(actions.storePrivacyProfileTemperatureRead(isRead)),
    storePrivacyAgreed: (isAgreed: boolean) => void dispatch(actions.storePrivacyProfileTemperatureAgreed(isAgreed)),
    sendPrivacyAgreement: (isAgreed: boolean) => void dispatch(actions.storePrivacyAgreement(isAgreed)),
    /** Reads the store directly, as the consent may have been given by the same press. */
    getNavigatePage: () =>
      myPersonalTemperatureTemp(selectors.getProfileTemperaturePrivacyAgreed(getStore().getState())).path,
  };
}
