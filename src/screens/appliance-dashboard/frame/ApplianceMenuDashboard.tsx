import { Box } from '@/_shared/design-system/components/Box';
import { LoadingPage } from '@/_shared/design-system/components/page/LoadingPage';
import { TabViewHeader } from '@/_shared/kuv-ui/components/headers/TabViewHeader';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { useLazyEntry } from '@/app/core/useLazyEntry';
import { LeadHome } from '@/app/frame/navigation/withSubject';
import { dashboardBodies } from '../model/dashboardBodies';
import { ApplianceTypeMenu } from './ApplianceTypeMenu';
import { useDashboardSubject } from './useDashboardSubject';

/** The layout of every dashboard: the header, and the tabs of the active appliance, group, accessory or widget. */
export function ApplianceMenuDashboard() {
  const { subject, isMissing } = useDashboardSubject(useKuvRoute().params);
  // Starts loading the body's code in parallel with the menu's, not only when its tab is rendered.
  useLazyEntry(dashboardBodies, subject?.menuType);
  if (!subject) return isMissing ? <LeadHome /> : <LoadingPage />;

  return (
    <Box flex={1} backgroundColorKey="kuv_sem_color_surface_low">
      <TabViewHeader isGroup={subject.kind === 'group'} />
      <ApplianceTypeMenu key={subject.id} subject={subject} />
    </Box>
  );
}
