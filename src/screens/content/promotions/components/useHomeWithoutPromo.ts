import { useEffect, useState } from 'react';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { CoreScreen } from '@/app/core/Screen';
import { promoSlice } from '../state/promoSlice';

/** Redirects home if there is no promotion, as after a reload. Returns whether there is one. */
export function useHomeWithoutPromo() {
  const [hasPromo] = useState(useAppSelector((state) => !!promoSlice.selectors.getPromoInfo(state).type));
  useEffect(() => {
    if (!hasPromo) NavigationService.resetStart(CoreScreen.MyAppliances);
  }, [hasPromo]);
  return hasPromo;
}
