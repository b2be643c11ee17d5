/*
 * Tells a screen when the promotion for a first login may be triggered, and gives it the function
 * that does so. Two conditions have to meet: a counter that is read once on mount, and a selector
 * over the promotion, login and demo state that follows the store.
 */
import { useEffect, useState } from 'react';
import { authSlice } from '@/account/state/authSlice';
import type { AppState } from '@/app/core/AppState';
import { useAppSelector } from '@/app/core/hooks';
import { logger } from '@/app/core/logger';
import { demoSlice } from '@/appliances/state/demoSlice';
import { welcomePopup } from './firstLoginCounter';
import { TriggerEventPromo } from './model/promoEnums';
import { promoSlice } from './state/promoSlice';
import { usePromo } from './usePromo';

/** After the welcome, and not over another promotion. */
function isGoodMoment(state: AppState) {
  const { type, fromDeepLink, promoFlowEnded } = promoSlice.selectors.getPromoInfo(state);
  const isSignedIn = authSlice.selectors.isLoggedIn(state) && !demoSlice.selectors.getIsDemoMode(state);
  return isSignedIn && !authSlice.selectors.isShowWelcomeModal(state) && !type && !fromDeepLink && !promoFlowEnded;
}

export function useTriggerEventPromoFirstLogin() {
  const { fetchAvailablePromoSpaces } = usePromo();
  const [isDue, setIsDue] = useState(false);
  // The hook stands on the left so that it runs on every render; behind `isDue &&` it would be
  // skipped at first, which breaks the order of hooks.
  const canTriggerPromoFirstLogin = useAppSelector(isGoodMoment) && isDue;

  useEffect(() => {
    // `isDue` stays false until this resolves, and also after a failed read, so that an unreadable
    // counter means no promotion.
    welcomePopup
      .isDue()
      .then(setIsDue, (error: unknown) => logger.warn('The counter of promotions could not be read', error));
  }, []);

  return {
    canTriggerPromoFirstLogin,
    showPromoModal: () => void fetchAvailablePromoSpaces(TriggerEventPromo.FIRST_LOGIN),
  };
}
