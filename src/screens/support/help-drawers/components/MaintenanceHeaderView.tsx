/*
 * Gives the maintenance page a help drawer that matches the active appliance's type. A type
 * without an entry leads to a page without help.
 */
import type { PageFrameProps } from '@/_shared/design-system/components/page/PageFrame';
import { useAppSelector } from '@/app/core/hooks';
import { getActiveApplianceType } from '@/appliances/state/activeAppliance';
import { getDataToShow, getDrawerInfo } from '../model/helpDrawerItems';
import { PageWithHelp } from './PageWithHelp';

/** Use it instead of a `PageFrame`. */
export function MaintenanceHeaderView(props: PageFrameProps) {
  const applianceType = useAppSelector(getActiveApplianceType);
  return <PageWithHelp {...props} items={getDataToShow(applianceType, getDrawerInfo())} />;
}
