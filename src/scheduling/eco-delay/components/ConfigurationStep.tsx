import { Box } from '@/_shared/design-system/components/Box';
import { DSScrollView } from '@/_shared/design-system/components/DSScrollView';
import { SectionTitle } from '@/_shared/design-system/components/SectionTitle';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import type { WeekHours } from '../model/weekHours';
import { GridDays, GridItemsSelector } from './GridItemsSelector';

/** For a page that doesn't scroll itself: only the hours scroll, below the fixed row of days. */
export const ConfigurationStep = (grid: { value: WeekHours; onChange: (hours: WeekHours) => void }) => (
  <Box flex={1} gap={4}>
    <SectionTitle>{translate('DW.ECODELAYSTART.HOURS.TITLE')}</SectionTitle>
    <Typography variant="body_sm_regular">{translate('DW.ECODELAYSTART.HOURS.DESCRIPTION')}</Typography>
    <GridDays {...grid} />
    <DSScrollView style={{ flex: 1 }}>
      <GridItemsSelector {...grid} />
    </DSScrollView>
  </Box>
);
