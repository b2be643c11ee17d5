import { useEffect, useEffectEvent, useState } from 'react';
import { FeatureType } from '@/screens/appliance-dashboard/menus/model/features';
import { useNewFeatures } from '@/screens/appliance-dashboard/menus/useNewFeatures';

/**
 * The statistics that were new when the page opened. All count as seen from then on: no appliance has every one of
 * them, and the menu's badge would stay for ever.
 */
export function useNewStatistics(): readonly string[] {
  const { getNewFeaturesByType, markAsSeen } = useNewFeatures();
  const [unseen] = useState(() => getNewFeaturesByType(FeatureType.STATISTICS).map(({ key }) => key));
  const markAll = useEffectEvent(() => unseen.forEach((key) => markAsSeen(key)));
  useEffect(() => markAll(), []);
  return unseen;
}
