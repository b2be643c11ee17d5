/*
 * Shows the best match in the current cluster and the cluster's other dishes below it. The current
 * cluster lives in the store, so the choice made here is also what the plain program page reads.
 * Taking the proposal goes through a confirmation popup, while another dish or the plain program
 * opens directly.
 */
import { useState } from 'react';
import { Button } from '@/_shared/design-system/components/button/Button';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import type { Candidate, ClusterRecipe, Clusters } from '@/services/model/records/ovenCamera';
import { getTolvitasteRecipesMatch, idRefOf } from '../model/clusters';
import { ovenCameraSlice } from '../state/ovenCameraSlice';
import { ClusterCards } from './ClusterCards';
import { DishCard } from './DishCard';
import { TolviTasteConfirmRecipePopup } from './TolviTasteConfirmRecipePopup';
import { useOpenRecognised } from './useOpenRecognised';

const { actions, selectors } = ovenCameraSlice;

interface RecipesFoundProps {
  classification: readonly Candidate[];
  clusters: Clusters;
  /** The clusters' keys, most likely first. */
  order: readonly [string, ...string[]];
}

/** The camera's suggestion and the alternatives. */
export function RecipesFound({ classification, clusters, order }: RecipesFoundProps) {
  const dispatch = useAppDispatch();
  // Until the user picks a cluster, the most likely one is shown. The type of the order guarantees
  // that there is one.
  const cluster = useAppSelector(selectors.getTolvitasteCurrentCluster) ?? order[0];
  const open = useOpenRecognised();
  // Set here to open the popup and handed to it, so that it can close itself.
  const [isAsking, setIsAsking] = useState(false);

  const proposal = getTolvitasteRecipesMatch(classification, clusters, cluster);
  // The proposal is left out by object identity, not by id. A cluster without recipes gives an
  // empty list.
  const others = clusters[cluster]?.filter((recipe) => recipe !== proposal) ?? [];
  const choose = (chosen: string) => dispatch(actions.setTolvitasteCurrentCluster(chosen));
  const looksOf = ({ pr_name, image }: ClusterRecipe) => ({ title: translate(pr_name), image });
  // Shared by the button and the large card. Neither opens the recipe before the popup has been
  // confirmed.
  const ask = () => setIsAsking(true);

  // The cluster on screen may be just the default and not yet in the store. It's stored first,
  // because the page for a plain program derives the program from it.
  function openPlainProgram() {
    choose(cluster);
    // Without a reference there is no recipe to open, which leads to the plain program.
    open();
  }

  return (
    <PageFrame
      title={translate('OV.TOLVITASTE.RECIPES_FOUND')}
      buttons={
        proposal && {
          buttonPrimary: { label: translate('OV.TOLVITASTE.COOK_THIS'), onPress: ask, testID: 'cook-this' },
        }
      }
    >
      <ClusterCards clusters={order} selected={cluster} onSelect={choose} />
      {proposal && (
        <DishCard {...looksOf(proposal)} shape="large" subtitle={translate('OV.TOLVITASTE.LOOKS_LIKE')} onPress={ask} />
      )}
      <PageSection title={translate(proposal ? 'OV.TOLVITASTE.OR_ANOTHER' : 'OV.TOLVITASTE.CHOOSE_DISH')}>
        {others.map((recipe) => (
          <DishCard key={recipe.id} {...looksOf(recipe)} shape="row" onPress={() => open(idRefOf(recipe))} />
        ))}
        <Button.Action
          variant="ghost"
          isFullWidth
          label={translate('OV.TOLVITASTE.PLAIN_PROGRAM')}
          onPress={openPlainProgram}
        />
      </PageSection>
      <TolviTasteConfirmRecipePopup
        isVisible={isAsking}
        handleIsVisiblePopup={setIsAsking}
        handleForceNavigateToRecipesFound={() => proposal && open(idRefOf(proposal))}
      />
    </PageFrame>
  );
}
