/** Used in place of a MAC address for the inventory without an appliance, which the home's widget opens. */
export const WIDGET = 'widget';

/** The key of an inventory: an appliance's MAC address, or `WIDGET`. */
export type OfInventory<More = {}> = { macAddress: string } & More;
