import { useAppSelector } from '@/app/core/hooks';
import { appliancesSlice } from '../state/appliancesSlice';
import { demoSlice } from '../state/demoSlice';
import { ApplianceMainCard, type ApplianceMainCardProps } from './ApplianceMainCard';
import { mainCardSources } from './mainCardSources';

/** The main card with what it needs of the store. */
export const ApplianceMainCardContainer = (props: ApplianceMainCardProps) => (
  <ApplianceMainCard
    {...props}
    isDemoMode={useAppSelector(demoSlice.selectors.getIsDemoMode)}
    applianceCommands={useAppSelector(appliancesSlice.selectors.getApplianceCommands)}
    notifications={useAppSelector(mainCardSources.getNotificationsList)}
    dosivantSubscriptions={useAppSelector(mainCardSources.getDosivantSubscriptions)}
  />
);
