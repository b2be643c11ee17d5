/*
 * Draws a progress bar whose gradient follows the health level of a supply; the percentage is
 * handed on as it is.
 */
import type { HealthyLevelState } from '../model/HealthyLevelStateEnum';
import { MaintenanceProgressBar } from './MaintenanceProgressBar';

const gradients = { OK: ['#0A648B', '#4DB8E0'], WARNING: ['#D9480F', '#F59F00'], ERROR: ['#B00020', '#F26B6B'] };

export const SupplyBar = ({ level, percentage }: { level: HealthyLevelState; percentage: number }) => (
  <MaintenanceProgressBar colors={gradients[level]} percentage={percentage} />
);
