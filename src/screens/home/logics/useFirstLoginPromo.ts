/*
 * Shows the promotion half a second after it becomes allowed. A change of the permission sets
 * `canTrigger`, which is the condition for the delayed call.
 */
import { useState } from 'react';
import { useAfter } from '@/app/core/useAfter';
import { useTriggerEventPromoFirstLogin } from '@/screens/content/promotions/useTriggerEventPromoFirstLogin';
import { useOnValueChangeForPromoModal } from './useOnValueChangeForPromoModal';

const DELAY_MS = 500;

export function useFirstLoginPromo() {
  const { showPromoModal } = useTriggerEventPromoFirstLogin();
  const [canTrigger, setCanTrigger] = useState(false);
  useOnValueChangeForPromoModal(setCanTrigger);
  useAfter(DELAY_MS, showPromoModal, canTrigger);
}
