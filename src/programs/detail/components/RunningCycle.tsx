import { shallowEqual } from 'react-redux';
import { InfoBoxStandalone } from '@/_shared/design-system/components/charts/InfoBoxStandalone';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useReach } from '@/screens/appliance-dashboard/components/useReach';
import { CycleButtons } from '@/screens/appliance-dashboard/dashboards/laundry/header/CycleButtons';
import { useCycleTimes } from '@/screens/appliance-dashboard/dashboards/laundry/header/useCycleTimes';
import { getDashboardFacts } from '@/screens/appliance-dashboard/dashboards/laundry/state/dashboardFacts';
import { detailText } from '../model/detailText';
import { FadingFoot } from './FadingFoot';

interface Props {
  macAddress: string;
}

const useFacts = (macAddress: string) => useAppSelector((state) => getDashboardFacts(state, macAddress), shallowEqual);

/** At the top of the running or scheduled program's page: when it ends, and when its settings can be changed. */
export function RunningNote({ macAddress }: Props) {
  const facts = useFacts(macAddress);
  const { figure, caption } = useCycleTimes(facts);
  const title = facts.isOffline
    ? translate('APPLIANCE_DASHBOARD.OFFLINE_TITLE')
    : [figure, caption].filter(Boolean).join(' · ');
  const isScheduled = facts.phase === 'SCHEDULED';
  return (
    <InfoBoxStandalone
      title={title || detailText('RUNNING_TITLE')}
      description={detailText(isScheduled ? 'SCHEDULED_DESCRIPTION' : 'RUNNING_DESCRIPTION')}
    />
  );
}

/** In place of the start: the buttons of the dashboard, to pause or stop it. */
export function RunningFoot({ macAddress }: Props) {
  return (
    <FadingFoot>
      <CycleButtons facts={useFacts(macAddress)} reach={useReach(macAddress)} />
    </FadingFoot>
  );
}
