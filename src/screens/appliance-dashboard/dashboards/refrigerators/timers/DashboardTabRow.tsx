import { TabBar } from '@/_shared/design-system/components/navigation/TabBar';
import { translate } from '@/app/core/translate';
import { RefDashboardTabs } from '../model/ZoneSection';
import type { useDashboardTabs } from './useDashboardTabs';

/** The zones, and the timers while there are any. A tab that stands alone isn't marked. */
export const DashboardTabRow = ({ tab, setTab, count }: ReturnType<typeof useDashboardTabs>) => (
  <TabBar
    tabs={[
      { id: RefDashboardTabs.ZONE, label: translate('REF.GENERAL.ZONES') },
      ...(count > 0 ? [{ id: RefDashboardTabs.TIMER, label: `${translate('REF.RECIPES.TIMERS')} (${count})` }] : []),
    ]}
    selected={count > 0 ? tab : undefined}
    onSelect={setTab}
  />
);
