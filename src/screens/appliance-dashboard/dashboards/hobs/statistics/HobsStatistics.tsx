/*
 * Shows the hob's statistics as two carousels, one for programs and one for recipes. They're
 * requested when the page opens and whenever the active appliance changes, and the page frame
 * shows the request's status until they arrive. What sorts an entry into a carousel is its main
 * ingredient, which is looked up in the stored recipes if the entry lacks it.
 */
import { useEffect, useEffectEvent } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { CardCarousel } from '@/_shared/design-system/components/contents/CardCarousel';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { ItemCore } from '@/_shared/design-system/components/lists/ItemCore';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useTextSize } from '@/_shared/design-system/components/useTextSize';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { DifficultyHobsProgramSvg, Hobs4Coil } from '@/generated/icons/hob';
import { useRequestStatus } from '../../cooking/lists/useRequestStatus';
import { hobsSlice } from '../../cooking/state/hobsSlice';
import { recipeWithCode } from '../model/runningCommands';
import { StatisticCard } from './StatisticCard';

const CARD_WIDTH = 152;

/**
 * The names are parts of text keys: 'RECIPES' leads to IH.STATISTICS.RECIPES_TITLE and
 * IH.STATISTICS.RECIPES_SUBTITLE.
 */
const sections = [
  { name: 'PROGRAMS', icon: Hobs4Coil, isOfRecipes: false },
  { name: 'RECIPES', icon: DifficultyHobsProgramSvg, isOfRecipes: true },
];
const text = (name: string) => translate(`IH.STATISTICS.${name}`);

export function HobsStatistics() {
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress();
  const recipes = useAppSelector(hobsSlice.selectors.getRecipeStored);
  // The statistics may be loaded before the recipes, which have the ingredients.
  const statistics = useAppSelector(hobsSlice.selectors.getStatistics)?.map((entry) => ({
    ...entry,
    mainIngredient: entry.mainIngredient ?? recipeWithCode(recipes, entry.prCode)?.mainIngredient,
  }));
  const awaited = useRequestStatus('statistics');
  const cardWidth = useTextSize(CARD_WIDTH);

  // `void` drops the dispatch's result. The effect below returns what this returns, and React
  // accepts only a cleanup function or undefined there.
  const retrieveStatistics = () =>
    void dispatch(hobsSlice.actions.retrieveHobStatistics({ macAddress, applianceType: 'IH' }));
  // As an effect event it isn't a dependency, so the effect runs again for a new macAddress but
  // not on every render.
  const ask = useEffectEvent(retrieveStatistics);
  useEffect(() => ask(), [macAddress]);

  // An undefined status lets the frame show its content. An empty list is a valid answer and gets
  // the empty state, while missing statistics leave the status to the request.
  const known = statistics?.length === 0 ? 'empty' : undefined;
  return (
    <PageFrame
      title={text('TITLE')}
      status={statistics ? known : awaited}
      onRetry={retrieveStatistics}
      emptyState={{
        illustrationName: 'NO_DATA',
        title: text('EMPTY_TITLE'),
        description: text('EMPTY'),
        button: {
          label: translate('IH.LAST.TO_PROGRAMS'),
          onPress: () => NavigationService.navigate(Screen.HobPrograms),
        },
      }}
    >
      <Box gap={32}>
        {sections.map(({ name, icon, isOfRecipes }) => {
          // An entry without a main ingredient counts as a program. A recipe's entry can therefore
          // move to the second carousel when the recipes are loaded.
          const entries = statistics?.filter(({ mainIngredient }) => !!mainIngredient === isOfRecipes) ?? [];
          // A section without entries is left out together with its heading.
          return (
            entries.length > 0 && (
              <Box key={name} gap={4}>
                <Box flexDirection="row" alignItems="center" gap={12}>
                  <IconMonochrome name={icon} size="lg" />
                  <ItemCore title={text(`${name}_TITLE`)} description={text(`${name}_SUBTITLE`)} />
                </Box>
                <CardCarousel
                  data={entries}
                  width={cardWidth}
                  showPageControls
                  renderItem={(entry) => <StatisticCard {...entry} />}
                />
              </Box>
            )
          );
        })}
      </Box>
    </PageFrame>
  );
}
