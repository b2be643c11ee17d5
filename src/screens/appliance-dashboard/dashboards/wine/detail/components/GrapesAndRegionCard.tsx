/*
 * Shows a wine's grape and region in two equal columns, with a placeholder for a missing value.
 * `getGrape` accepts a list, a single text or nothing, by wrapping it in an array and flattening
 * that: both `['A', 'B']` and `'A'` give `'A'`. An empty list, an empty text and undefined give
 * `NO_VALUE`.
 */
import type { ReactNode } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';
import { NO_VALUE } from '@/app/core/units';
import { Flag } from '@/generated/icons/signs';
import { VWCGrape } from '@/generated/icons/wine';
import type { WineBottle } from '@/services/model/records/wineRecords';

/** Only the first grape is shown. */
export const getGrape = (grapes: WineBottle['grapes'] | undefined) => [grapes ?? []].flat()[0] || NO_VALUE;

/**
 * `flex={1}` gives both columns the same width. Long texts are cut to one line, so that the values
 * stay level with each other.
 */
const Half = ({ icon, label, value }: { icon: ReactNode; label: string; value: string }) => (
  <Box flex={1} gap={4}>
    {icon}
    <Typography variant="body_sm_regular" numberOfLines={1}>
      {label}
    </Typography>
    <Typography variant="body_md_bold" numberOfLines={1}>
      {value}
    </Typography>
  </Box>
);

/**
 * Both values are optional, and the card keeps its two columns even if neither is known.
 */
export const GrapesAndRegionCard = ({ grapes, region }: Partial<Pick<WineBottle, 'grapes' | 'region'>>) => (
  <Box flexDirection="row" gap={16} padding={16} borderRadius={12} backgroundColor={colors.solidWhite}>
    <Half
      icon={<VWCGrape width={32} height={32} />}
      label={translate('WC.VIRTUAL_WINE_DETAILS.LABEL_GRAPES')}
      value={getGrape(grapes)}
    />
    <Half
      icon={<Flag width={32} height={32} viewBox="0 0 40 40" color={colors.veniceBlu} />}
      label={translate('WC.VIRTUAL_WINE_DETAILS.LABEL_REGION')}
      value={region || NO_VALUE}
    />
  </Box>
);
