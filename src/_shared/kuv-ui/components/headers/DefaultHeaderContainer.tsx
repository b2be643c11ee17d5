import { useAppSelector } from '@/app/core/hooks';
import { navigationSlice } from '@/app/frame/navigation/state/navigationSlice';
import { getActiveApplianceApplianceTypeName } from '@/appliances/state/activeAppliance';
import { DefaultHeader } from './DefaultHeader';
import type { DefaultHeaderProps } from './DefaultHeaderProps';

/** The default header. It determines itself where the back button leads when the history is empty. */
export function DefaultHeaderContainer(props: DefaultHeaderProps) {
  const activeApplianceType = useAppSelector(getActiveApplianceApplianceTypeName);
  const lastScreenInTabView = useAppSelector(navigationSlice.selectors.getCurrentScreenInTabNavigator);
  return <DefaultHeader {...props} {...{ activeApplianceType, lastScreenInTabView }} />;
}
