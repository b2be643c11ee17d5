interface Availability {
  item: { path?: string };
  itemsToDisable: readonly string[];
  disableForOnlyContent?: boolean;
  itemsToDisableForOnlyContent?: readonly string[];
  disableForDemoMode?: boolean;
  itemsToDisableForDemoMode?: readonly string[];
}

/** Whether one of the lists that hold just now names the entry's path, in whatever case. */
export function customFeatureNotAvaible({ item: { path = '' }, ...lists }: Availability): boolean {
  const names = (list: readonly string[] = []) => list.some((name) => name.toLowerCase() === path.toLowerCase());
  return (
    names(lists.itemsToDisable) ||
    (!!lists.disableForOnlyContent && names(lists.itemsToDisableForOnlyContent)) ||
    (!!lists.disableForDemoMode && names(lists.itemsToDisableForDemoMode))
  );
}
