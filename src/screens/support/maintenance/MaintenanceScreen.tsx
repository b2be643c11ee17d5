/*
 * Shows the maintenance sections of the active appliance inside a page with help. Two things load
 * separately: the family's section definitions, which come lazily by appliance type, and the
 * maintenance data behind `useMaintenanceLoad`. The page's status combines both, with the family's
 * taking precedence. If data is known but there is trouble, the sections stay and a warning with a
 * retry button appears above them.
 */
import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { translate } from '@/app/core/translate';
import { useLazyEntry } from '@/app/core/useLazyEntry';
import { useApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { NewFeatureBanner } from '@/screens/content/banners/components/NewFeatureBanner';
import { MaintenanceHeaderView } from '../help-drawers/components/MaintenanceHeaderView';
import { CardsSkeleton } from './components/CardsSkeleton';
import { Sections } from './components/Sections';
import { useMaintenanceLoad } from './components/useMaintenanceLoad';
import { useOutcomeToasts } from './components/useOutcomeToasts';
import { maintenanceSections } from './model/maintenanceSections';
import { sectionsOf } from './model/sectionsOf';

/**
 * Maps the loading of the family to a page status. `ready` is undefined on purpose: the `??` below
 * then lets the maintenance data decide. With a ready family and unknown data the status is the
 * trouble, or `loading` if there is none.
 */
const ofFamily = { ready: undefined, none: 'empty', loading: 'loading', failed: 'failed' } as const;

/** The upkeep of the active appliance, in the sections that its family has for it. */
export function MaintenanceScreen() {
  const appliance = useApplianceRecord();
  // An appliance type without sections ends as `none`, which the page shows as its empty state.
  const family = useLazyEntry(maintenanceSections, appliance?.applianceTypeName);
  // `reload` fetches the maintenance data alone. That's why the page's retry calls `family.retry`
  // when the definitions have failed.
  const { isKnown, trouble, reload } = useMaintenanceLoad();
  useOutcomeToasts();
  // Must stay below the hooks, as React needs them called in the same order on every render.
  if (!appliance) return null;

  const sections = sectionsOf(family.value, appliance);
  return (
    <MaintenanceHeaderView
      title={translate('MAINTENANCE.TITLE')}
      status={ofFamily[family.status] ?? (isKnown ? undefined : (trouble ?? 'loading'))}
      onRetry={family.status === 'failed' ? family.retry : reload}
      onRefresh={reload}
      skeleton={<CardsSkeleton />}
      emptyState={{
        illustrationName: 'SUCCESS',
        title: translate('MAINTENANCE.EMPTY_TITLE'),
        description: translate('MAINTENANCE.EMPTY_DESCRIPTION'),
      }}
    >
      {trouble && (
        <InfoBox.Standalone
          type="warning"
          title={translate('MAINTENANCE.OLD_TITLE')}
          description={translate('MAINTENANCE.OLD_DESCRIPTION')}
          button={{ label: translate('GLOBALS.GENERAL.TRY_AGAIN'), onPress: reload }}
        />
      )}
      <NewFeatureBanner page="MAINTENANCE" resetMargin />
      <Sections appliance={appliance} sections={sections} />
    </MaintenanceHeaderView>
  );
}
