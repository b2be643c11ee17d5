import type { ApplianceGroupRecord } from '@/appliances/model/ApplianceGroupRecord';
import type { AcProgram } from '../../model/AcProgram';

declare module '@/app/core/Routes' {
  interface Routes {
    /** `tabView` is an index in `HUB_TABS`; `groupName` is the name of a group that was just deleted. */
    AirConditionerHub: { tabView?: number; groupName?: string };
    GroupPage: { groupName?: string };
    AirConditionerGroupCreation: {
      /** Shows `groupDetail`. If false, a new group is created. */
      isGroupDetail?: boolean;
      groupDetail?: Pick<ApplianceGroupRecord, 'id'>;
      /** Only selects units to add to the group. */
      singleAdd?: boolean;
      isFromDashboard?: boolean;
    };
    /** Without `command` it's the group's own program. */
    AcGroupProgramDetail: { command?: AcProgram; fromDashboard?: boolean };
  }
}
