/*
 * Declares the screens for groups of air conditioners and the dashboard body for the type
 * `AC_GROUP`. Each component is imported inside a `load` or `header` function, so its module isn't
 * fetched until that function is called. The hub and the creation page have no `subject`, so
 * unlike the other two screens they don't ask for an active group here.
 */
import type { AppState } from '@/app/core/AppState';
import { Screen } from '@/app/core/Screen';
import type { Subsystem } from '@/app/core/Subsystem';
import { getActiveApplianceGroup } from '@/appliances/groups/state/activeGroup';
import { dashboardBodies } from '../../../../model/dashboardBodies';

/**
 * These screens need an active group. Without one they require an active appliance instead; as there is none, the home
 * opens.
 */
const subject = { activeAppliance: (state: AppState) => !getActiveApplianceGroup(state) };

export const airConditionerGroups: Subsystem = {
  name: 'airConditionerGroups',
  screens: {
    [Screen.AirConditionerHub]: { load: async () => (await import('./hub/AirConditionerHubScreen')).AirConditionerHub },
    [Screen.GroupPage]: { load: async () => (await import('./hub/GroupPageScreen')).GroupPage, subject },
    [Screen.AirConditionerGroupCreation]: {
      load: async () => (await import('./editor/AirConditionerGroupCreationScreen')).AirConditionerGroupCreation,
      header: async () => (await import('../../climateHeaders')).airConditionerGroup,
    },
    AcGroupProgramDetail: {
      load: async () => (await import('./programs/AcGroupProgramDetailScreen')).AcGroupProgramDetailScreen,
      subject,
    },
  },
  brings: [
    dashboardBodies.with({
      for: ['AC_GROUP'],
      // Goes through `dashboardBodies` rather than `screens`, as the body is chosen by type and
      // has no route of its own.
      load: async () => (await import('./dashboard/AcGroupDashboard')).AcGroupDashboard,
    }),
  ],
};
