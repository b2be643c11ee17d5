/*
 * Decides what one press on a More entry does, as a chain in which the first match ends the
 * handling: unavailable, off in the demo, prompt, and at last opening an address or a route. The
 * drawer is closed before any of these.
 */
import { NavigationService } from '@/app/core/NavigationService';
import { openAddress } from '@/app/core/openAddress';
import type { RouteName } from '@/app/core/Routes';
import { Screen } from '@/app/core/Screen';
import { mixpanelCtaInteraction } from '@/appliances/analytics/events';
import { MixPanelAccessFromTypes } from '@/app/frame/analytics/model/vocabulary';
import { demoSlice } from '@/appliances/state/demoSlice';
import type { ApplianceMenu, MenuFacts } from './model/ApplianceMenu';
import { customFeatureNotAvaible } from './model/customFeatureNotAvaible';
import type { MenuDrawerItem } from './model/MenuDrawerItem';

/** Waits for the drawer's closing animation, as it would cover a toast or a dialog. */
const AFTER_DRAWER_MS = 400;

/** Handles a press on an entry under "More". `closeDrawer` is undefined on the More screen. */
export function pressEntry(item: MenuDrawerItem, menu: ApplianceMenu, facts: MenuFacts, closeDrawer?: () => void) {
  // Without a drawer there is no animation to wait for, so the action runs at once.
  const later = (act: () => void) => (closeDrawer ? void setTimeout(act, AFTER_DRAWER_MS) : act());
  const isOffInDemo = customFeatureNotAvaible({
    item,
    itemsToDisable: [],
    disableForDemoMode: facts.isDemoMode,
    itemsToDisableForDemoMode: [Screen.Shopping, ...(menu.itemsToDisableForDemoMode ?? [])],
  });

  // A demo toast needs the drawer closed, even for an entry that otherwise keeps it open.
  if (isOffInDemo || !item.keepsDrawerOpen) closeDrawer?.();
  // Comes before the demo check, so the entry's own explanation wins over the general toast.
  if (item.unavailable) return item.unavailable();
  if (isOffInDemo) return later(() => facts.dispatch(demoSlice.actions.setShowToast(true)));
  if (item.prompt) return later(item.prompt);

  // Counts just the presses that got past the returns above.
  if (item.ctaType) mixpanelCtaInteraction({ ctaType: item.ctaType, accessFrom: MixPanelAccessFromTypes.MORE_MENU });
  // Runs in addition to the navigation below, not instead of it.
  item.onPress?.();
  if (item.address) void openAddress(item.address);
  else NavigationService.navigate<RouteName>(item.path, item.params);
}
