/*
 * Works out the load figure for a demo appliance from the two tailored suggestions in the demo
 * state, with the caller's capacity as the fallback.
 */
import { useAppSelector } from '@/app/core/hooks';
import { demoSlice } from '@/appliances/state/demoSlice';
import { getCycleLoadCapacityDemoMode } from '../model/resultFigures';

const { getIsDemoMode, getSuggestedTailoredCottonProgram, getSuggestedTailoredColouredProgram } = demoSlice.selectors;

/** What the demo tells as the load once it has made a tailored suggestion. */
export const useDemoLoad = (loadCapacityFallbackDemo: string) =>
  useAppSelector((state) => {
    const suggestions = {
      suggestedTailoredCottonProgram: getSuggestedTailoredCottonProgram(state),
      suggestedTailoredColouredProgram: getSuggestedTailoredColouredProgram(state),
    };
    // One suggestion is enough: cotton without coloured passes, while two empty ones, or no demo
    // mode, give undefined.
    if (!getIsDemoMode(state) || !Object.values(suggestions).some(Boolean)) return undefined;
    return getCycleLoadCapacityDemoMode({ ...suggestions, loadCapacityFallbackDemo });
  });
