/*
 * Chooses the page on which a program is planned for the appliance. A page registered for its type
 * is loaded on demand and comes first. An appliance without one gets the delayed start, which
 * needs a command made from the route's parameters.
 */
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { useLazyEntry } from '@/app/core/useLazyEntry';
import { useApplianceRecord, type ApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { ownScheduleScreens } from './model/ownScheduleScreens';
import { DelayedCooking } from './oven/DelayedCooking';
import { useCookingCommand } from './oven/useCookingCommand';

/**
 * Shared by the loading, failed and empty states, so the title doesn't change between them.
 */
const TITLE = 'AC.HEADER_NAME.SCHEDULE_PROGRAM';

/**
 * Without a command there's nothing to delay, so the page asks for a program and offers the way
 * back.
 */
function DelayedStart({ appliance }: { appliance: ApplianceRecord }) {
  const cooking = useKuvRoute<'ScheduleProgram'>().params;
  const command = useCookingCommand(cooking);
  if (command) return <DelayedCooking appliance={appliance} cooking={cooking} command={command} />;
  return (
    <PageFrame
      title={translate(TITLE)}
      status="empty"
      emptyState={{
        illustrationName: 'NO_SCHEDULES',
        title: translate('SCHEDULES.CHOOSE_PROGRAM'),
        button: { label: translate('GLOBALS.GENERAL.BACK'), variant: 'secondary', onPress: NavigationService.goBack },
      }}
    />
  );
}

/** The page registered for the type of appliance in `ownScheduleScreens`, else the delayed start for cooking. */
export function ScheduleProgramScreen() {
  const appliance = useApplianceRecord();
  const entry = useLazyEntry(ownScheduleScreens, appliance?.applianceTypeName);
  // Loading and failure are handled before the fallback; otherwise the cooking page would show up
  // while the appliance's own page is still being fetched.
  if (entry.value) return <entry.value />;
  if (entry.status === 'loading') return <PageFrame title={translate(TITLE)} status="loading" />;
  if (entry.status === 'failed')
    return <PageFrame title={translate(TITLE)} status="failed" onRetry={() => entry.retry()} />;
  // The key gives another appliance a newly mounted page, so no state carries over.
  return appliance ? <DelayedStart key={appliance.macAddress} appliance={appliance} /> : null;
}
