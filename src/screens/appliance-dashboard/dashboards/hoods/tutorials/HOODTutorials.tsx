/*
 * Shows a three-step tutorial whose pictures come from the configured assets and whose texts use
 * the brand's own name for the pairing feature.
 */
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import type { Brand } from '@/appliances/model/Brand';
import { TutorialTypeKeys } from '@/appliances/model/TutorialTypeKeys';
import { getActiveApplianceBrand } from '@/appliances/state/activeAppliance';
import { FeatureTutorial, type HostedTutorialProps } from '@/screens/content/tutorials/components/FeatureTutorial';
import { numbered, pictureAsset } from '@/screens/content/tutorials/model/stepAssets';
import type { Assets } from '@/services/configuration/model/Configuration';
import { getTolviSyncNameByBrand } from '../model/getTolviSyncNameByBrand';

/**
 * The picture keys have a fixed zero and the text keys don't: step 2 uses `STEP_02` and `STEP_2`.
 * This pattern fits single digits only.
 */
const stepsDataDashboard = (assets: Assets | undefined, brand: Brand | undefined) =>
  numbered(3, (n) => ({
    ...pictureAsset(assets, `TUTORIALS.HOOD.DASHBOARD.STEP_0${n}`),
    description: translate(`HO.TUTORIAL_DASHBOARD.STEP_${n}`, { tolviSyncName: getTolviSyncNameByBrand(brand) }),
  }));

/** The tutorial on a hood's dashboard. */
export function HOODTutorials(dialog: HostedTutorialProps) {
  // Read here because `pages` is called with the assets alone.
  const brand = useAppSelector(getActiveApplianceBrand);
  return (
    <FeatureTutorial
      {...dialog}
      tutorialKey={TutorialTypeKeys.HOOD_Dashboard_tutorial}
      pages={(assets) => stepsDataDashboard(assets, brand)}
    />
  );
}
