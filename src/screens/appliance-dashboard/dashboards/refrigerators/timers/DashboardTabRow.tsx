import { TabBar } from '@/_shared/design-system/components/navigation/TabBar';
import { translate } from '@/app/core/translate';
import { RefDashboardTabs } from '../model/ZoneSection';
import type { useDashboardTabs } from './useDashboardTabs';

/** Tabs for the zones and, if there are any, the timers. */
export const DashboardTabRow = ({ tab, setTab, count }: ReturnType<typeof useDashboardTabs>) => (
  <TabBar
    tabs={[
      { id: RefDashboardTabs.ZONE, label: translate('REF.GENERAL.ZONES') },
      ...(count > 0 ? [{ id: RefDashboardTabs.TIMER, label: `${translate('REF.RECIPES.TIMERS')} (${count})` }] : []),
    ]}
    selected={tab}
    onSelect={setTab}
  />
);
