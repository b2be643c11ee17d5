/** How a dryer dries, as the attribute `structure` of its model says. */
export const StructureTDEnum = {
  HEATPUMP: 'heatpump',
  HYBRID: 'hybrid',
  CONDENSED: 'thermicCondensed',
  VENTED: 'thermicVented',
} as const;

/** Where a dryer's water tank is. */
export const TankTypeTDEnum = { BOTTOM: 'bottom', DOOR: 'door', TRAY: 'tray', EASYCASE: 'easyCase' } as const;
