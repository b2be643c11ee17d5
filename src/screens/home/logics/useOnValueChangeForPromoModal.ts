import { useEffect, useEffectEvent, useRef } from 'react';
import { useTriggerEventPromoFirstLogin } from '@/screens/content/promotions/useTriggerEventPromoFirstLogin';

/** Tells of each change in whether the promotion of the first sign-in may be shown. It begins with false. */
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
