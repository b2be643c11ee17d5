/*
 * Lays out what the hob's and the oven's page share: name, summary, notes on an appliance that
 * can't be driven now, and the step cards. The caller supplies the buttons and anything below the
 * steps, so nothing here starts a program.
 */
import type { ReactNode } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { PageFrame, type PageFrameProps } from '@/_shared/design-system/components/page/PageFrame';
import { Typography } from '@/_shared/design-system/components/Typography';
import { hoursAndMinutes } from '@/app/core/durations';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { ReachNotes } from '../../../../components/ReachNotes';
import { useReach } from '../../../../components/useReach';
import { canDrive } from '../../../../model/reach';
import { StepCards } from '../StepCards';
import type { OpenRecipe } from './recipeStarts';

interface RecipePageProps extends Pick<PageFrameProps, 'buttons'> {
  recipe: OpenRecipe;
  /**
   * Passed on to the step cards, which hide program and temperature on a hob, and power on an
   * oven.
   */
  isHob: boolean;
  /**
   * Drawn below the steps: the hob's start drawer, or the oven's probe choice and further actions.
   */
  children?: ReactNode;
}

/** "2 steps · 1h 5m". The duration is unknown with a probe. */
function summaryOf({ listRecipe, isProbeSelected }: OpenRecipe) {
  const count = listRecipe.length;
  // A step without a duration counts as 0, so steps of 45 and 20 minutes and one without give 65,
  // shown as "1h 5m".
  const minutes = listRecipe.reduce((sum, { duration = 0 }) => sum + duration, 0);
  return [
    translate('IH.COMMON.STEP_COUNT', { count }),
    isProbeSelected ? translate('IH.COMMON.WITH_PROBE') : hoursAndMinutes(minutes),
  ].join(' · ');
}

export function RecipePage({ recipe, isHob, buttons, children }: RecipePageProps) {
  const macAddress = useMacAddress();
  const reach = useReach();
  const edit = {
    iconMonochromeName: 'icon.common.edit',
    accessibilityLabel: translate('OWN_RECIPES.EDIT'),
    // Passes just the id, as the editor looks the recipe up itself.
    onPress: () => NavigationService.navigate('AddRecipe', { id: recipe.id }),
  } as const;
  return (
    <PageFrame title={translate('OWN_RECIPES.TITLE')} action={edit} buttons={buttons}>
      <Box gap={4}>
        <Typography variant="title_md" headingLevel={1}>
          {recipe.name}
        </Typography>
        <Typography variant="body_md_regular">{summaryOf(recipe)}</Typography>
      </Box>
      {!canDrive(reach) && <ReachNotes macAddress={macAddress} reach={reach} />}
      <StepCards recipe={recipe} isHob={isHob} />
      {children}
    </PageFrame>
  );
}
