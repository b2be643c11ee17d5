/*
 * Renders one centred line of text for each cooking whose status carries the given recipe code, so
 * a recipe running on two coils gets two lines. The running command's parameters are paired with
 * the recipe's steps through recipePhases, and the phase in the zone's status then picks the step
 * number.
 */
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import type { RecipeStep } from '@/services/model/records/Recipe';
import { joined, zoneText } from '../hobTexts';
import { placeKeyOf } from '../model/Hob';
import { getCookings } from '../state/hobFacts';
import { useHob } from '../state/useHob';
import { recipePhases } from './recipeProgram';

interface RecipeZonesProps {
  prCode: string | undefined;
  steps: readonly RecipeStep[];
}

/** The step at which the recipe with this code is, its zone, and its progress. */
export function RecipeZones({ prCode, steps }: RecipeZonesProps) {
  const hob = useHob();
  return useAppSelector(getCookings)
    .filter(({ status }) => status.prCode === prCode)
    .map(({ coil, status, command }) => {
      const phases = recipePhases(steps, command.parameters);
      // Number() is needed for the strict comparison with a numeric phase: a prPhase of '2' finds
      // phase 2. Without a match, the number is undefined and the step text is left out.
      const number = phases.find(({ phase }) => phase === Number(status.prPhase))?.step;
      return (
        <Typography key={coil} variant="body_md_regular" textAlign="center">
          {joined(
            number && translate('IH.DETAIL.STEP', { number }),
            translate(placeKeyOf(hob, coil)),
            zoneText(status, command),
          )}
        </Typography>
      );
    });
}
