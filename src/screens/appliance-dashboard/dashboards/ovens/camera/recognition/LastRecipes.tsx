/*
 * Loads the last recognition commands of the active appliance and shows the dishes behind them as
 * a strip of cards. The commands come back through the store as the history, which is matched with
 * the clusters to get recipes. Both are needed, so the component tells apart loading, a failed
 * load, an empty result and a filled one.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffectEvent, useLayoutEffect } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { SkeletonBlock } from '@/_shared/design-system/components/layout/SkeletonBlock';
import { Strip } from '@/_shared/design-system/components/layout/Strip';
import { Heading } from '@/_shared/design-system/components/page/Heading';
import { useLoader } from '@/_shared/blocks/page-status/useLoader';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { NotLoadedNote } from '@/screens/appliance-dashboard/contents-only/components/NotLoadedNote';
import { getLastTolvitasteRecipesLaunched } from '../model/clusters';
import { getRecognitionHistory } from '../state/recognitionFacts';
import { DishCard } from './DishCard';
import { TolviTasteEmptyLastRecipes } from './TolviTasteEmptyLastRecipes';
import { useClusters } from './useClusters';
import { useOpenRecognised } from './useOpenRecognised';

/**
 * Applied after duplicates are removed, so a dish cooked often takes up only one card.
 */
const MOST_CARDS = 8;

/** The distinct recognised dishes that were cooked last. */
export function LastRecipes() {
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress();
  const clusters = useClusters();
  const history = useAppSelector(getRecognitionHistory);
  const isAsking = useLoader('lastCommands');
  const isFocused = useIsFocused();
  const open = useOpenRecognised();

  // Used by the effect on focus and by the retry of the failure note.
  function load() {
    const request = { macAddress, applianceTypeName: 'OV', showTolviTasteCommands: true };
    dispatch(appliancesSlice.actions.retrieveLastCommands(request));
  }
  // Lets the effect call the newest function without listing it as a dependency, which would ask
  // again after every render.
  const loadNow = useEffectEvent(load);
  // A layout effect, so that the loader is on before the first paint. Otherwise that would show a failure.
  useLayoutEffect(() => {
    // Asks again when the page regains focus, so a dish cooked in the meantime shows up, and also
    // when the appliance or the clusters change.
    if (isFocused) loadNow();
  }, [isFocused, macAddress, clusters]);

  // History entries without a matching recipe come back as undefined and are dropped.
  const launched = getLastTolvitasteRecipesLaunched(history, clusters).filter((recipe) => recipe !== undefined);
  // A map keeps the place of a key's first entry, so dishes A, B, A become A, B in that order.
  const recipes = [...new Map(launched.map((recipe) => [recipe.idRef, recipe])).values()].slice(0, MOST_CARDS);
  const seeAll = {
    label: translate('OV.TOLVITASTE.ALL_DISHES'),
    onPress: () => NavigationService.navigate('AllTolvitasteRecipes'),
  };

  // The loader counts only while there is no history. A later refresh leaves the present cards on
  // screen.
  if (!clusters || (!history && isAsking)) return <SkeletonBlock height={190} />;
  // No history and no running request means that the load failed. An empty history goes on to the
  // next check.
  if (!history) return <NotLoadedNote title="CONTENTS.NO_RECIPES" onRetry={load} />;
  if (recipes.length === 0) return <TolviTasteEmptyLastRecipes />;
  return (
    <Box gap={8}>
      <Heading bold title={translate('OV.TOLVITASTE.LAST_RECIPES')} link={seeAll} />
      <Strip gap={12}>
        {recipes.map(({ idRef, title, imagePath }) => (
          <DishCard key={idRef} shape="tile" title={title} image={imagePath} onPress={() => open(idRef)} />
        ))}
      </Strip>
    </Box>
  );
}
