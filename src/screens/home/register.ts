/*
 * Describes the home subsystem to the app: its state slice and epics, its entries for three shared
 * extension points, and the screens it owns. The rows and screens come through dynamic imports, so
 * their modules are evaluated when load is first called, not at registration.
 */
import { lastingChoices } from '@/account/session/lastingChoices';
import { CoreScreen } from '@/app/core/Screen';
import type { Subsystem } from '@/app/core/Subsystem';
import { widgetSwitch } from '@/app/frame/widgets/widgetSwitch';
import { homeModules } from '@/appliances/modules/modulePoints';
import { MAX_PINNED_WIDGETS } from './model/pins';
import { startEpics } from './startEpics';
import { hubsSlice } from './state/hubsSlice';

export const home: Subsystem = {
  name: 'home',
  slices: [hubsSlice],
  epics: startEpics,
  brings: [
    lastingChoices.with({ hubs: ['maxCapacity'] }),
    homeModules.with({ load: async () => (await import('./homeRows')).homeRows }),
    widgetSwitch.with({
      activate(widget, all) {
        // A widget that is already visible stays so; a hidden one becomes visible only while fewer
        // than MAX_PINNED_WIDGETS are. Otherwise it is still activated, but stays hidden.
        const visible = widget.visible || all.filter((other) => other.visible).length < MAX_PINNED_WIDGETS;
        return [hubsSlice.actions.activeWidget({ ...widget, visible })];
      },
    }),
  ],
  screens: {
    [CoreScreen.MyAppliances]: { load: async () => (await import('./HubScreen')).HubScreen },
    OutDatedAppBlockScren: {
      load: async () => (await import('./logics/OutdatedAppScreen')).OutdatedAppScreen,
      gestureEnabled: false,
    },
  },
};
