/*
 * Shows a reduced dashboard: a hero with a fixed title and explanation, then hints and the further
 * rows. Only the facts of the given appliance are read from the store, and nothing here requests
 * data or starts a program.
 */
import { shallowEqual } from 'react-redux';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { ApplianceHero } from '@/appliances/components/hero/ApplianceHero';
import { HintsCarousel } from '../../contents-only/components/HintsCarousel';
import { DashboardContainer } from '../../frame/components/DashboardContainer';
import type { DashboardBodyProps } from '../../model/dashboardBodies';
import { FurtherRows } from './components/FurtherRows';
import { getDashboardFacts } from './state/dashboardFacts';

/** Appliances without a connection report no phase and can't be started: the app has hints and care for them. */
export function ContentsOnlyLaundry({ macAddress }: DashboardBodyProps) {
  // Compared field by field, so that a new object with the same facts doesn't render the page
  // again.
  const facts = useAppSelector((state) => getDashboardFacts(state, macAddress), shallowEqual);
  // The hero's state is always 'idle', whatever the facts contain, because no phase is reported
  // that could change it.
  return (
    <DashboardContainer>
      <ApplianceHero
        type={facts.applianceType}
        state="idle"
        status={translate('APPLIANCE_DASHBOARD.CONTENTS_ONLY_TITLE')}
      >
        <Typography variant="body_sm_regular" textAlign="center">
          {translate('APPLIANCE_DASHBOARD.CONTENTS_ONLY_DESCRIPTION')}
        </Typography>
      </ApplianceHero>
      <HintsCarousel />
      <FurtherRows facts={facts} />
    </DashboardContainer>
  );
}
