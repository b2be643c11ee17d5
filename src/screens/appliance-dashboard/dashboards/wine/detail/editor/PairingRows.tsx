/*
 * Turns food codes into rows with a round picture and a translated name. Codes without a text key
 * are dropped, and if none remain, the section is left out together with its title.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { foodAddress, foodKey } from '../../components/model/foods';

/** A list of the dishes that match a wine. */
export function PairingRows({ foods }: { foods: readonly string[] }) {
  // This has to come before the emptiness check: a list of nothing but unknown codes would
  // otherwise show a title without rows.
  const named = foods.filter((code) => foodKey(code));
  if (named.length === 0) return null;
  return (
    <PageSection title={translate('WC.WINE_DETAIL.PAIRINGS_SUBTITLE')}>
      {named.map((code) => (
        <Box key={code} flexDirection="row" alignItems="center" gap={12}>
          <Picture source={{ uri: foodAddress(code) }} width={44} height={44} borderRadius={22} />
          <Typography variant="body_md_regular">{translate(foodKey(code) ?? '')}</Typography>
        </Box>
      ))}
    </PageSection>
  );
}
