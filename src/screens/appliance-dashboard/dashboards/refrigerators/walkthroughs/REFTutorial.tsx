/*
 * Shows the introduction for refrigerators and for chest freezers. Each exported walkthrough
 * passes its step names to one component, which drops the unsuitable ones and derives the picture,
 * title and description of the others from the name.
 */
import { isContentsOnly } from '@/appliances/model/Appliance';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import type { TutorialTypeKeys } from '@/appliances/model/TutorialTypeKeys';
import { WalkthroughPage } from '@/screens/content/tutorials/components/WalkthroughPage';
import { animationAsset } from '@/screens/content/tutorials/model/stepAssets';

/**
 * Steps that make sense only for a connected appliance. Without a connection the refrigerator's
 * walkthrough shrinks to FOOD and SHOPPING.
 */
const needConnection = new Set(['ZONES', 'MODES', 'DOORS', 'FROST']);

/** Introduces a refrigerator or freezer. Steps that the model doesn't support are left out. */
function REFTutorial({ tutorialKey, names }: { tutorialKey: TutorialTypeKeys; names: readonly string[] }) {
  const isUnconnected = useFromAppliance((appliance) => isContentsOnly(appliance ?? {}));
  // Filtering keeps the given order, so the names' order is the order of the steps.
  const shown = names.filter((name) => !isUnconnected || !needConnection.has(name));
  return (
    <WalkthroughPage
      tutorialKey={tutorialKey}
      steps={(assets) =>
        shown.map((name) => ({
          ...animationAsset(assets, `ANIMAT.REF.${name}`),
          title: `REF.WALKTHROUGH.${name}_TITLE`,
          description: `REF.WALKTHROUGH.${name}_DESCRIPTION`,
        }))
      }
    />
  );
}

export const REFWalkthrough = () => (
  <REFTutorial tutorialKey="REF_Walkthrough" names={['ZONES', 'MODES', 'FOOD', 'SHOPPING', 'DOORS']} />
);

export const ChestFREWalkthrough = () => (
  <REFTutorial tutorialKey="ChestFRE_Walkthrough" names={['FROST', 'FROZEN_FOOD', 'EXPIRY', 'SHOPPING']} />
);
