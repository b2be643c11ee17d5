/*
 * Draws one row with the core temperature to reach. Zero is turned into undefined, so the 0 that
 * RecipeMultipleProbeSection passes for a missing target reads like no target at all.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { temperatureText } from '@/app/core/units';

export const TargetTemperature = ({ celsius }: { celsius: number | undefined }) => (
  <Box flexDirection="row" justifyContent="space-between" gap={8}>
    <Typography variant="body_md_regular">{translate('RECIPE_PAGE.PROBE.TARGET')}</Typography>
    <Typography variant="body_md_bold">{temperatureText(celsius || undefined)}</Typography>
  </Box>
);
