/*
 * Frames the same group list as the hub's second tab, with its own title and subtitle, and shows
 * the toast for the group name in the route.
 */
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { useGroupToast } from '../useGroupToast';
import { AirConditionerGroupBody } from './AirConditionerGroupBody';

/** The tab of a group's dashboard that leads to the other groups. */
export function GroupPage() {
  useGroupToast(useKuvRoute<'GroupPage'>().params.groupName);
  // `isFromDashboard` is set for the creation screen because it's opened from within a group's
  // dashboard; the hub leaves it out.
  return (
    <PageFrame
      title={translate('AC.GROUP_DASHBOARD.GROUPS_TITLE')}
      subtitle={translate('AC.GROUP_DASHBOARD.GROUPS_DESCRIPTION')}
    >
      <AirConditionerGroupBody
        onPressButtonAdd={() =>
          NavigationService.navigate(Screen.AirConditionerGroupCreation, { isFromDashboard: true })
        }
      />
    </PageFrame>
  );
}
