/*
 * Turns two parts of the home's data into store actions: the pins go to the hubs slice, the
 * widgets to the widgets slice.
 */
import { updateMpWidgetsUserProperties } from '@/appliances/analytics/userProperties';
import { widgetsSlice } from '@/app/frame/widgets/state/widgetsSlice';
import type { HomeRows } from '@/appliances/modules/modulePoints';
import type { HubWidget } from '@/services/model/records/HubWidget';
import type { PinnedAppliance } from '@/services/model/records/PinnedAppliance';
import { withStatus } from './model/withStatus';
import { hubsSlice } from './state/hubsSlice';

const { actions: hubs } = hubsSlice;

export const homeRows = {
  pinnedAppliances: {
    module: 'pinnedAppliances',
    // Anything but an array gives false instead of an action, so the stored pins stay.
    store: (pinned: PinnedAppliance[]) => Array.isArray(pinned) && hubs.storePinnedAppliances(pinned),
  },
  widget: {
    module: 'widget',
    // The analytics get the same adjusted list that is saved, so both agree.
    store(widgets: HubWidget[], { isDemoMode }) {
      const own = withStatus(widgets, isDemoMode);
      updateMpWidgetsUserProperties(own);
      return widgetsSlice.actions.saveWidgets(own);
    },
  },
} satisfies HomeRows;
