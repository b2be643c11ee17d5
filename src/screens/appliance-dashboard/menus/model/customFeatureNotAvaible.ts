interface Availability {
  item: { path?: string };
  itemsToDisable: readonly string[];
  disableForOnlyContent?: boolean;
  itemsToDisableForOnlyContent?: readonly string[];
  disableForDemoMode?: boolean;
  itemsToDisableForDemoMode?: readonly string[];
}

/** Whether the entry's path is in one of the lists that currently apply, ignoring case. */
export function customFeatureNotAvaible({ item: { path = '' }, ...lists }: Availability): boolean {
  const names = (list: readonly string[] = []) => list.some((name) => name.toLowerCase() === path.toLowerCase());
  return (
    names(lists.itemsToDisable) ||
    (!!lists.disableForOnlyContent && names(lists.itemsToDisableForOnlyContent)) ||
    (!!lists.disableForDemoMode && names(lists.itemsToDisableForDemoMode))
  );
}
