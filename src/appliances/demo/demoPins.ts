/*
 * Pins a washer-dryer and a dishwasher, both of which are in the demo's home.
 */
import type { PinnedAppliance } from '@/services/model/records/PinnedAppliance';
import { MacAddressAppDemo } from '../model/MacAddressAppDemo';

export const demoPins: PinnedAppliance[] = [
  { macAddress: MacAddressAppDemo.WD_PELVA },
  { macAddress: MacAddressAppDemo.DW_PELVA },
];
