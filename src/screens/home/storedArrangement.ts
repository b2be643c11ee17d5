/*
 * Reads the arrangement of the home screen from personal storage and gives it a known shape.
 * `readArrangement` picks the demo or the normal key for each of the three values, reads them
 * together, and cleans up the untyped results before returning them.
 */
import { personalValue } from '@/account/session/personalStorage';
import { AsyncStorageKeys as Keys } from '@/app/core/AsyncStorageKeys';
import type { OrderMap } from '@/app/frame/widgets/model/customOrder';

const withDemoTwin = (key: string, demoKey: string) => (isDemoMode: boolean) =>
  personalValue<unknown>(isDemoMode ? demoKey : key);

/** Order and hidden cards as stored on this device. The demo has separate values. */
export const storedArrangement = {
  appliancesOrder: withDemoTwin(Keys.HUB_APPLIANCES_CUSTOM_ORDER, Keys.HUB_APPLIANCES_CUSTOM_ORDER_DEMO),
  widgetsOrder: withDemoTwin(Keys.HUB_WIDGETS_CUSTOM_ORDER, Keys.HUB_WIDGETS_CUSTOM_ORDER_DEMO),
  hiddenVWC: withDemoTwin(Keys.VWC_HIDDEN_OR_VISIBLE, Keys.VWC_HIDDEN_OR_VISIBLE_DEMO),
};

/**
 * Drops entries whose position isn't a number: `{ a: 1, b: 'x' }` becomes `{ a: 1 }`. A missing
 * value gives an empty order.
 */
const asOrder = (stored: unknown): OrderMap =>
  Object.fromEntries(Object.entries(stored ?? {}).filter(([, position]) => typeof position === 'number'));

export async function readArrangement(isDemoMode: boolean) {
  const [appliancesOrder, widgetsOrder, hiddenVWC] = await Promise.all([
    storedArrangement.appliancesOrder(isDemoMode).get(),
    storedArrangement.widgetsOrder(isDemoMode).get(),
    storedArrangement.hiddenVWC(isDemoMode).get(),
  ]);
  // Anything stored other than `true` itself, a missing value included, counts as not hidden.
  return {
    appliancesOrder: asOrder(appliancesOrder),
    widgetsOrder: asOrder(widgetsOrder),
    hiddenVWC: hiddenVWC === true,
  };
}
