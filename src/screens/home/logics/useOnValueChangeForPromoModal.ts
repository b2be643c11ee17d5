import { useEffect, useEffectEvent, useRef } from 'react';
import { useTriggerEventPromoFirstLogin } from '@/screens/content/promotions/useTriggerEventPromoFirstLogin';

/** Calls `onChange` when it changes whether the promotion for the first sign-in may be shown. Initially false. */
export function useOnValueChangeForPromoModal(onChange: (canTrigger: boolean) => void) {
  const { canTriggerPromoFirstLogin } = useTriggerEventPromoFirstLogin();
  const told = useRef(false);
  const tell = useEffectEvent(onChange);
  useEffect(() => {
    if (told.current === canTriggerPromoFirstLogin) return;
    told.current = canTriggerPromoFirstLogin;
    tell(canTriggerPromoFirstLogin);
  }, [canTriggerPromoFirstLogin]);
  return canTriggerPromoFirstLogin;
}
