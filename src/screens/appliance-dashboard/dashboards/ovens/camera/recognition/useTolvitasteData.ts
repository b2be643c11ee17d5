/*
 * Bundles two facts from the store into one hook, each with its own subscription.
 */
import { useAppSelector } from '@/app/core/hooks';
import { getIsTolvitasteRunning, getPreheatPhase } from '../state/recognitionFacts';

export const useTolvitasteData = () => ({
  isTolvitasteRunning: useAppSelector(getIsTolvitasteRunning),
  preheatPhase: useAppSelector(getPreheatPhase),
});
