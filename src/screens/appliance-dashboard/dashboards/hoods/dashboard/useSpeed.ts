import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';

/** The active hood's current level. A hood that is off still reports its last level, which counts as 0. */
export const useSpeed = () =>
  useFromAppliance((hood) => {
    const { onOffStatus, windSpeed } = hood?.lastShadow?.parameters ?? {};
    return onOffStatus?.parNewVal === '0' ? '0' : windSpeed?.parNewVal;
  });
