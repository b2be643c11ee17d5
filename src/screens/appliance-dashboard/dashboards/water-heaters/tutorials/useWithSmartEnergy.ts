import type { WalkthroughStep } from '@/_shared/blocks/tutorial/model/TutorialPage';
import { useAppSelector } from '@/app/core/hooks';
import { type StepTable } from '@/screens/content/tutorials/model/stepAssets';
import { configSlice } from '@/services/configuration/state/configSlice';
import { getStepSmartEnergy } from './walkthroughSteps';

/** Who has linked an energy provider is told about smart energy too. */
export function useWithSmartEnergy(steps: StepTable<WalkthroughStep>): StepTable<WalkthroughStep> {
  const isLinked = useAppSelector((state) => Boolean(configSlice.selectors.getSmartSolar(state)?.count));
  return isLinked ? (assets) => [...steps(assets), ...getStepSmartEnergy(assets)] : steps;
}
