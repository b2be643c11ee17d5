/** Stands where a MAC address would, for the inventory that the home opens without an appliance. */
export const WIDGET = 'widget';

/** Which inventory is meant: an appliance's MAC address, or `WIDGET`. */
export type OfInventory<More = {}> = { macAddress: string } & More;
