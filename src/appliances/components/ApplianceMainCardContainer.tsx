import { useAppSelector } from '@/app/core/hooks';
import { appliancesSlice } from '../state/appliancesSlice';
import { demoSlice } from '../state/demoSlice';
import { outsideSources } from '../state/outsideSources';
import { ApplianceMainCard, type ApplianceMainCardProps } from './ApplianceMainCard';

/** The main card with what it needs of the store. */
export const ApplianceMainCardContainer = (props: ApplianceMainCardProps) => (
  <ApplianceMainCard
    {...props}
    isDemoMode={useAppSelector(demoSlice.selectors.getIsDemoMode)}
    applianceCommands={useAppSelector(appliancesSlice.selectors.getApplianceCommands)}
    notifications={useAppSelector(outsideSources.getNotificationsList)}
    dosivantSubscriptions={useAppSelector(outsideSources.getDosivantSubscriptions)}
  />
);
