import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { joined, zoneText } from '../hobTexts';
import { placeKeyOf } from '../model/Hob';
import { getCookings } from '../state/hobFacts';
import { useHob } from '../state/useHob';

/** The zone on which the recipe with this code is cooking, and its progress. */
export function RecipeZones({ prCode }: { prCode: string | undefined }) {
  const hob = useHob();
  return useAppSelector(getCookings)
    .filter(({ status }) => status.prCode === prCode)
    .map(({ coil, status }) => (
      <Typography key={coil} variant="body_md_regular" textAlign="center">
        {joined(translate(placeKeyOf(hob, coil)), zoneText(status))}
      </Typography>
    ));
}
