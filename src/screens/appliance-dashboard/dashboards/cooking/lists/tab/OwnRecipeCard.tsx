import { Box } from '@/_shared/design-system/components/Box';
import type { AppState } from '@/app/core/AppState';
import { useAppSelector } from '@/app/core/hooks';
import { getTranslatedText, translate } from '@/app/core/translate';
import { getActiveApplianceSeriesVersion, getActiveApplianceType } from '@/appliances/state/activeAppliance';
import { demoSlice } from '@/appliances/state/demoSlice';
import { HobProbe } from '@/generated/icons/hob';
import { HobProgramCard } from '../../../hobs/dashboard/HobProgramCard';
import { IconLine } from '../../cards/IconLine';
import { isWithProbe } from '../../model/recipeProbe';

/** One of the person's recipes, or a function that is stored in the oven. */
export interface ListedRecipe {
  id: string | number;
  recipeName?: string;
  name?: string;
  steps: readonly { probe?: string | number }[];
  probe?: boolean | number;
}

const tellsProbe = (state: AppState) =>
  getActiveApplianceType(state) !== 'OV' ||
  !!isWithProbe(true, false, false, getActiveApplianceSeriesVersion(state), []);

export function OwnRecipeCard({ recipe, onOpen }: { recipe: ListedRecipe; onOpen: (title: string) => void }) {
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);
  // A function from the oven has the probe flag in its steps only.
  const usesProbe = !!recipe.probe || recipe.steps.some(({ probe }) => Number(probe) === 1);
  const hasProbe = useAppSelector(tellsProbe) && usesProbe;
  const name = recipe.recipeName || recipe.name || '';
  // Only the demo's names may be text keys. What a person has typed is never translated.
  const title = isDemoMode ? getTranslatedText(name) : name;
  const { length } = recipe.steps;
  const steps = translate(length > 1 ? 'OV.COMMON.STEPS' : 'OV.COMMON.SINGLE_STEP', { count: length });
  // The maker's texts leave out the number.
  const lacksCount = length > 1 && !steps.includes(String(length));
  return (
    <HobProgramCard
      isStarted
      title={title}
      buttonTitle={translate('IH.BUTTONS.DETAILS')}
      onPress={() => onOpen(title)}
      testID={`own-recipe-${recipe.id}`}
      customDescription={
        <Box flexDirection="row" gap={16} paddingTop={4}>
          <IconLine icon="icon.common.menu" text={lacksCount ? `${length} ${steps}` : steps} isSmall />
          {hasProbe && <IconLine icon={HobProbe} text={translate('IH.COMMON.WITH_PROBE')} isSmall />}
        </Box>
      }
    />
  );
}
