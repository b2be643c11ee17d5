import { StyleSheet, View } from 'react-native';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { TabViewHeader } from '@/_shared/kuv-ui/components/headers/TabViewHeader';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { useLazyEntry } from '@/app/core/useLazyEntry';
import { LeadHome } from '@/app/frame/navigation/withSubject';
import { dashboardBodies } from '../model/dashboardBodies';
import { ApplianceTypeMenu } from './ApplianceTypeMenu';
import { useDashboardSubject } from './useDashboardSubject';

/** The frame of every dashboard: the header, and below it the tabs of whatever is open. */
export function ApplianceMenuDashboard() {
  const { colors } = useDesignSystem().semanticTkn;
  const { subject, isMissing } = useDashboardSubject(useKuvRoute().params);
  // The body comes beside the menu, and not only once that has drawn its tab.
  useLazyEntry(dashboardBodies, subject?.menuType);
  if (!subject) return isMissing && <LeadHome />;

  return (
    <View style={[styles.page, { backgroundColor: colors.kuv_sem_color_surface_low }]}>
      <TabViewHeader isGroup={subject.kind === 'group'} />
      <ApplianceTypeMenu key={subject.id} subject={subject} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
