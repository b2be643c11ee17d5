/*
 * Sums up the counted load beside a drawing of the machine's door. Like LoadMonitor it takes a
 * finished Load, so both show the same figures.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { SectionTitle } from '@/_shared/design-system/components/SectionTitle';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';
import type { Load } from '../model/load';
import { scaleNumber } from '../model/mass';
import { Porthole } from './Porthole';

/**
 * The percentage is passed on as it is, even above 100, because Porthole caps it. The no-break
 * spaces keep each figure on the same line as its unit.
 */
export function LoadSummary({ currentLoad, maxLoadCapacity, unitSymbol, percentage, status }: Load) {
  const isOverloaded = status === 'OVERLOAD';
  return (
    <Box flexDirection="row" alignItems="center" gap={16}>
      <Box flex={1} gap={4}>
        <SectionTitle>{translate('HUBS.VIRTUAL_SCALE.BASKET_FILLING')}</SectionTitle>
        <Typography variant="title_lg" color={isOverloaded ? colors.orangeRed : colors.veniceBlu}>
          {`${scaleNumber(currentLoad)}\u00A0${unitSymbol}`}
        </Typography>
        <Typography variant="body_md_regular">
          {`${translate('GLOBALS.GENERAL.OF')} ${scaleNumber(maxLoadCapacity)}\u00A0${unitSymbol}`}
        </Typography>
      </Box>
      <Porthole percentage={percentage} isOverloaded={isOverloaded} />
    </Box>
  );
}
