import type { WalkthroughStep } from '@/_shared/blocks/tutorial/model/TutorialPage';
import { useAppSelector } from '@/app/core/hooks';
import { type StepTable } from '@/screens/content/tutorials/model/stepAssets';
import { configSlice } from '@/services/configuration/state/configSlice';
import { getStepSmartEnergy } from './walkthroughSteps';

/** Adds the steps about smart energy if the person has linked an energy provider. */
export function useWithSmartEnergy(steps: StepTable<WalkthroughStep>): StepTable<WalkthroughStep> {
  const isLinked = useAppSelector((state) => Boolean(configSlice.selectors.getSmartSolar(state)?.count));
  return isLinked ? (assets) => [...steps(assets), ...getStepSmartEnergy(assets)] : steps;
}
