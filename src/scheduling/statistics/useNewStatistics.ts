import { useEffect, useEffectEvent, useState } from 'react';
import { FeatureType } from '@/screens/appliance-dashboard/menus/model/features';
import { useNewFeatures } from '@/screens/appliance-dashboard/menus/useNewFeatures';

/**
 * The statistics that were new when the page opened. It marks all of them as seen, also those that this appliance
 * doesn't have: otherwise the menu's badge would never disappear.
 */
export function useNewStatistics(): readonly string[] {
  const { getNewFeaturesByType, markAsSeen } = useNewFeatures();
  const [unseen] = useState(() => getNewFeaturesByType(FeatureType.STATISTICS).map(({ key }) => key));
  const markAll = useEffectEvent(() => unseen.forEach((key) => markAsSeen(key)));
  useEffect(() => markAll(), []);
  return unseen;
}
