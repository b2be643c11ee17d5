import { useEffect, useRef } from 'react';
import { useTriggerEventPromoFirstLogin } from '@/screens/content/promotions/useTriggerEventPromoFirstLogin';
import { useOnValueChangeForPromoModal } from './useOnValueChangeForPromoModal';

const DELAY_MS = 500;

export function useFirstLoginPromo() {
  const { showPromoModal } = useTriggerEventPromoFirstLogin();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useOnValueChangeForPromoModal((canTrigger) => {
    clearTimeout(timer.current);
    if (canTrigger) timer.current = setTimeout(showPromoModal, DELAY_MS);
  });
  useEffect(() => () => clearTimeout(timer.current), []);
}
