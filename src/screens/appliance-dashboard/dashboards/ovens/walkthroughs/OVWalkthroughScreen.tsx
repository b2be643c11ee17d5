/*
 * Shows the introduction for the active oven. The oven's record and the series from the mapped
 * attributes give the tutorial's key, and that key selects the function that builds the steps. The
 * probe and steam facts are handed over when the page asks for its steps.
 */
import { useAppSelector } from '@/app/core/hooks';
import { useApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { getMappedAttributes } from '@/appliances/state/activeAppliance';
import { WalkthroughPage } from '@/screens/content/tutorials/components/WalkthroughPage';
import { getHasSteam } from '../state/ovenFacts';
import { useOwnCommands } from './useOwnCommands';
import { ovenTutorialOf } from './model/ovenTutorialOf';
import { getStepsDataOnlyContent, getStepsDataOV, getStepsDataVision } from './model/walkthroughSteps';

/**
 * Keys without an entry, such as OV_Basic_Walkthrough, fall back to getStepsDataOV.
 */
const ownSteps: Record<string, typeof getStepsDataOV | undefined> = {
  OV_Vision_Walkthrough: getStepsDataVision,
  OV_OnlyContent_Walkthrough: getStepsDataOnlyContent,
};

/** Introduces an oven with the features of its series and model. */
export function OVWalkthroughScreen() {
  const oven = useApplianceRecord();
  const { seriesVersion, probe } = useAppSelector(getMappedAttributes);
  const hasSteam = useAppSelector(getHasSteam);
  useOwnCommands();
  // Stays below all hooks, because React needs the same hooks in every render.
  if (!oven) return null;

  const tutorial = ovenTutorialOf(oven, seriesVersion);
  const steps = ownSteps[tutorial] ?? getStepsDataOV;
  return (
    <WalkthroughPage
      key={tutorial}
      tutorialKey={tutorial}
      steps={(assets) => steps(assets, Number(probe) > 0, hasSteam)}
    />
  );
}
