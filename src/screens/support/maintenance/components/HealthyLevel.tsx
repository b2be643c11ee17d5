/*
 * Shows the state of the water tank as a heading, a bar and an explanation, all chosen by the
 * level.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { Remark } from '@/_shared/design-system/components/Remark';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import type { HealthyLevelState } from '../model/HealthyLevelStateEnum';
import { SupplyBar } from './SupplyBar';

/**
 * Fixed fills, as only a level is known. Here a fuller bar is worse, unlike on the care cards.
 */
const fills = { OK: 10, WARNING: 60, ERROR: 100 };

/** How a dryer's water tank stands. */
export const HealthyLevel = ({ level }: { level: HealthyLevelState }) => (
  <Box gap={8}>
    <Typography variant="body_md_bold">{translate(`MAINTENANCE.WATER_TANK.${level}`)}</Typography>
    <SupplyBar level={level} percentage={fills[level]} />
    <Remark>{translate(`MAINTENANCE.WATER_TANK.${level}_DESCRIPTION`)}</Remark>
  </Box>
);
