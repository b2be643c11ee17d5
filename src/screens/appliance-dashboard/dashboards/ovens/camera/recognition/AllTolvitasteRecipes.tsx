/*
 * Shows the known dishes one cluster at a time, with a row of clusters to switch between them. The
 * clusters come from a shared hook, and a skeleton is shown until they arrive. The choice is local
 * to this page and doesn't touch the current cluster in the store. Pressing a dish opens it by its
 * reference.
 */
import { useState } from 'react';
import { SkeletonBlock } from '@/_shared/design-system/components/layout/SkeletonBlock';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { translate } from '@/app/core/translate';
import { idRefOf } from '../model/clusters';
import { ClusterCards } from './ClusterCards';
import { DishCard } from './DishCard';
import { useClusters } from './useClusters';
import { useOpenRecognised } from './useOpenRecognised';

/** All dishes that the camera can recognise, grouped by kind. */
export function AllTolvitasteRecipes() {
  const clusters = useClusters({ afresh: true });
  const open = useOpenRecognised();
  const [chosen, setChosen] = useState<string>();
  const keys = Object.keys(clusters ?? {});
  // Until something is chosen, or if the choice is missing after a reload, the first key is used.
  // With PASTA and MEAT_POULTRY and no choice, that's PASTA.
  const cluster = keys.find((key) => key === chosen) ?? keys[0] ?? '';

  return (
    <PageFrame
      title={translate('OV.TOLVITASTE.ZARPHEN_VISION_RECIPES')}
      status={clusters ? undefined : 'loading'}
      skeleton={<SkeletonBlock height={320} />}
    >
      <ClusterCards clusters={keys} selected={cluster} onSelect={setChosen} />
      <PageSection>
        {clusters?.[cluster]?.map((recipe) => (
          <DishCard
            key={recipe.id}
            shape="row"
            title={translate(recipe.pr_name)}
            image={recipe.image}
            onPress={() => open(idRefOf(recipe))}
          />
        ))}
      </PageSection>
    </PageFrame>
  );
}
