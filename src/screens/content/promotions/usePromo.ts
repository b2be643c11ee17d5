/*
 * Gives components the promotion's thunks and setters, with arguments filled in from the store.
 * The functions read the state when they are called and don't subscribe to it, so a component that
 * shows the state selects it itself, as `useCodeEntry` does.
 */
import { useMemo } from 'react';
import { useStore } from 'react-redux';
import type { AppState } from '@/app/core/AppState';
import { useAppDispatch } from '@/app/core/hooks';
import type { TriggerEventPromo } from './model/promoEnums';
import { slugOfEvent } from './model/promoPlaces';
import { endPromoFlow } from './promoFlow';
import { fetchAvailablePromoCodes, fetchAvailablePromoSpaces, validateCodePromo } from './promoThunks';
import { promoSlice } from './state/promoSlice';

const { actions, selectors } = promoSlice;

/** The functions for a promotion, memoized. */
export function usePromo() {
  const dispatch = useAppDispatch();
  const store = useStore<AppState>();
  return useMemo(() => {
    const info = () => selectors.getPromoInfo(store.getState());
    // A space stored from a link goes first. Otherwise the slug follows from the event, passed or
    // stored: 'REGISTRATION' gives 'FIRST_LOGIN'.
    const slugFor = (event?: TriggerEventPromo) => info().spaceSlug ?? slugOfEvent(event ?? info().event);
    return {
      fetchAvailablePromoSpaces: (
        event: TriggerEventPromo,
        showLoader?: boolean,
        applianceType?: string,
        brand?: string,
      ) => dispatch(fetchAvailablePromoSpaces({ spaceSlug: slugFor(event), event, showLoader, applianceType, brand })),
      fetchAvailablePromoCodes: () => dispatch(fetchAvailablePromoCodes(slugFor() ?? '')).unwrap(),
      // The code is trimmed for sending only: " KUV " goes out as "KUV", while the field keeps its
      // spaces. `showLoader` is left out, so no full spinner appears.
      validateCodePromo: () =>
        dispatch(
          validateCodePromo({
            promoCode: info().promoCode.trim(),
            event: info().event,
            promoSpaceSlug: slugFor() ?? '',
          }),
        ),
      setPromoCode: (code: string) => void dispatch(actions.setPromoCode(code)),
      setShowPromo: (isShown: boolean) => void dispatch(actions.setShowPromo(isShown)),
      endPromoFlow: () => dispatch(endPromoFlow()),
    };
  }, [dispatch, store]);
}
