/*
 * Lays out the air scanner's dashboard: notes, hero and dust reminder stay on top, while the tab
 * bar switches between indoor and outdoor air below.
 */
import { memo, useState } from 'react';
import { TabBar } from '@/_shared/design-system/components/navigation/TabBar';
import { translate } from '@/app/core/translate';
import { ReachNotes } from '../../../../components/ReachNotes';
import { DashboardContainer } from '../../../../frame/components/DashboardContainer';
import type { DashboardBodyProps } from '../../../../model/dashboardBodies';
import { DustReminder } from './DustReminder';
import { IndoorTab } from './IndoorTab';
import { OutdoorTab } from './OutdoorTab';
import { ScannerHero } from './ScannerHero';

/**
 * The position in this list is the tab's id, and 0 has to remain the indoor tab.
 */
const tabs = [{ title: 'AP.TABS.INDOOR' }, { title: 'AP.TABS.OUTDOOR' }];

export const AirScannerDashboard = memo(function AirScannerDashboard({ macAddress }: DashboardBodyProps) {
  // Held outside the keyed container, so a new address remounts the contents without resetting the
  // tab by itself.
  const [tabIndex, setTabIndex] = useState(0);
  return (
    <DashboardContainer key={macAddress}>
      <ReachNotes macAddress={macAddress} />
      <ScannerHero />
      <DustReminder />
      <TabBar
        tabs={tabs.map(({ title }, id) => ({ id, label: translate(title) }))}
        selected={tabIndex}
        onSelect={setTabIndex}
      />
      {tabIndex === 0 ? <IndoorTab /> : <OutdoorTab />}
    </DashboardContainer>
  );
});
