import { useEffect, useState } from 'react';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { CoreScreen } from '@/app/core/Screen';
import { promoSlice } from '../state/promoSlice';

/** A page that was opened without a promotion, as after a reload, leads home. Tells whether it has one. */
export function useHomeWithoutPromo() {
  const [hasPromo] = useState(useAppSelector((state) => !!promoSlice.selectors.getPromoInfo(state).type));
  useEffect(() => {
    if (!hasPromo) NavigationService.resetStart(CoreScreen.MyAppliances);
  }, [hasPromo]);
  return hasPromo;
}
