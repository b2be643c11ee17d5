import type { ApplianceGroupRecord } from '@/appliances/model/ApplianceGroupRecord';
import type { AcProgram } from '../../model/AcProgram';

declare module '@/app/core/Routes' {
  interface Routes {
    /** `tabView` is a place in `HUB_TABS`; `groupName` is that of a group that has just been deleted. */
    AirConditionerHub: { tabView?: number; groupName?: string };
    GroupPage: { groupName?: string };
    AirConditionerGroupCreation: {
      /** It shows `groupDetail`. Otherwise it makes a new group. */
      isGroupDetail?: boolean;
      groupDetail?: Pick<ApplianceGroupRecord, 'id'>;
      /** Units are being chosen that are to join it. */
      singleAdd?: boolean;
      isFromDashboard?: boolean;
    };
    AcGroupProgramDetail: { command: AcProgram; fromDashboard?: boolean };
  }
}
