/** The items for this model, or all if there are none. */
export function filterTroubleshootingByApplianceModel<Item extends { applianceModel?: string }>(
  items: readonly Item[],
  model: string | undefined,
): readonly Item[] {
  const own = items.filter(({ applianceModel }) => applianceModel !== undefined && applianceModel === model);
  return own.length > 0 ? own : items;
}
