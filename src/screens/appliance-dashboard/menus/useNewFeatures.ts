/*
 * Works out which features are new to the person by comparing the feature list with the stored
 * keys of those already seen. `newFeaturesOf` holds the logic and needs no React, just the list of
 * keys; `useNewFeatures` feeds it from the store and adds the action that marks a key.
 */
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { logger } from '@/app/core/logger';
import { utilsSlice } from '@/services/state/utilsSlice';
import { features, getFeatureByKey, getFeaturesByType, type Feature, type FeatureType } from './model/features';

export function newFeaturesOf(seen: readonly string[]) {
  function hasUserSeenFeature(key: string) {
    // An unknown key is logged, as it can't be told apart from an unseen one by the result.
    if (getFeatureByKey(key)) return seen.includes(key);
    logger.error(`useNewFeatures.check: feature with key ${key} not found`);
    return false;
  }
  const isNew = ({ key }: Feature) => !hasUserSeenFeature(key);
  const getNewFeaturesByType = (type: FeatureType) => getFeaturesByType(type).filter(isNew);

  return {
    hasUserSeenFeature,
    getNewFeaturesByType,
    getNewFeaturesCountByType: (type: FeatureType) => getNewFeaturesByType(type).length,
    // Counts across all types, unlike the function above.
    getNewFeaturesCount: () => features.filter(isNew).length,
    canShowNewFeatureBadge: (key: string) => !hasUserSeenFeature(key),
  };
}

/** Which features the person hasn't opened yet. A feature's screen marks it as seen. */
export function useNewFeatures() {
  const dispatch = useAppDispatch();
  return {
    ...newFeaturesOf(useAppSelector(utilsSlice.selectors.getNewFeaturesSeen)),
    markAsSeen: (key: string) => void dispatch(utilsSlice.actions.setNewFeatureSeen(key)),
  };
}
