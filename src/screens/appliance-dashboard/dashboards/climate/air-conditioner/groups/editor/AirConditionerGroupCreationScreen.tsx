import { useState } from 'react';
import { useAppSelector } from '@/app/core/hooks';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { LeadHome } from '@/app/frame/navigation/withSubject';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { AddMembers } from './AddMembers';
import { GroupDetail } from './GroupDetail';
import { NewGroup } from './NewGroup';

/** Creates a group, or edits the one in the route's parameters. */
export function AirConditionerGroupCreation() {
  const { isGroupDetail, groupDetail, singleAdd } = useKuvRoute<'AirConditionerGroupCreation'>().params;
  const listed = useAppSelector((state) =>
    appliancesSlice.selectors.getAppliancesGroup(state).find(({ id }) => id === groupDetail?.id),
  );
  // Keeps a deleted group until the page has navigated away.
  const [group, setGroup] = useState(listed);
  if (listed && listed !== group) setGroup(listed);

  if (!isGroupDetail) return <NewGroup />;
  if (!group) return <LeadHome />;
  return singleAdd ? <AddMembers group={group} /> : <GroupDetail group={group} />;
}
