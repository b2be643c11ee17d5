import { useState } from 'react';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { unitValue } from '@/appliances/model/laundryStatus';

/** Whether remote control was switched off at the appliance after the screen was opened, and is still off. */
export function useRcOffToast(macAddress: string) {
  const isOn = useFromAppliance((appliance) => unitValue(appliance, 'remoteCtrValid') !== '0', macAddress);
  const [wasOnFor, setWasOnFor] = useState<string>();
  if (isOn && wasOnFor !== macAddress) setWasOnFor(macAddress);
  return !isOn && wasOnFor === macAddress;
}
