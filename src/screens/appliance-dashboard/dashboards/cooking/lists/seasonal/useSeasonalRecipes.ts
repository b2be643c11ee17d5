/*
 * Looks up the recipe bundle of the active appliance's model and dispatches requests for its
 * pages. The first page is requested on mount and again when the bundle or the kept filter
 * changes; later pages are up to the caller.
 */
import { useEffect, useEffectEvent, useMemo } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import type { NamedValue } from '@/appliances/model/Appliance';
import type { ModelAttributes } from '@/appliances/model/ModelAttributes';
import { currentApplianceModel } from '@/appliances/state/activeAppliance';
import { hobsSlice } from '../../state/hobsSlice';
import { getKeptFilter } from '../../state/keptDiet';

/**
 * Gives undefined while there is no model or no attribute of that name.
 */
function useAttribute(owner: { attributes?: readonly NamedValue[] } | undefined, name: keyof ModelAttributes) {
  const attributes = owner?.attributes;
  return useMemo(() => attributes?.find(({ parName }) => parName === name)?.parValue, [attributes, name]);
}

export const useSeasonalRecipesBundleName = useAttribute;
export const useSeasonalRecipesBundleVersion = useAttribute;

/** Loads the seasonal recipes for the active appliance's model. Returns a function that loads the next page. */
export function useSeasonalRecipes() {
  const dispatch = useAppDispatch();
  const model = useAppSelector(currentApplianceModel);
  const bundleName = useSeasonalRecipesBundleName(model, 'seasonalRecipesBundleName');
  const bundleVersion = useSeasonalRecipesBundleVersion(model, 'seasonalRecipesBundleVersion');
  const loadPage = (offset: number) =>
    void dispatch(hobsSlice.actions.retrieveSeasonalRecipes({ offset, bundleName, bundleVersion }));
  const keptFilter = useAppSelector(getKeptFilter);
  // `loadPage` is a new function on each render. As an effect event it stays out of the
  // dependencies, and the effect still calls the latest one.
  const begin = useEffectEvent(() => loadPage(0));
  // The kept filter isn't part of the action, but a change of it must start again at offset 0.
  useEffect(() => begin(), [bundleName, bundleVersion, keptFilter]);
  return loadPage;
}
