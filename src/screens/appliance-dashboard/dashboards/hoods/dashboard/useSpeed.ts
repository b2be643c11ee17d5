import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';

/** The level at which the open hood extracts. One that is switched off still reports the level that it had. */
export const useSpeed = () =>
  useFromAppliance((hood) => {
    const { onOffStatus, windSpeed } = hood?.lastShadow?.parameters ?? {};
    return onOffStatus?.parNewVal === '0' ? '0' : windSpeed?.parNewVal;
  });
