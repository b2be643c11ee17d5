import type { Appliance } from '@/appliances/model/Appliance';
import type { Status } from '../appliances/HomeAppliance';

/** An appliance as it stands in a home when the cloud starts. */
export interface Furnishing extends Omit<Appliance, 'macAddress' | 'connectivity' | 'PK'> {
  macAddress?: string;
  connectivity?: Appliance['connectivity'];
  /** Values that differ from those of an idle appliance of the type. */
  status?: Status;
  isOffline?: boolean;
  /** Belongs to somebody else, who shares it. */
  isShared?: boolean;
  /** The program that it is in the middle of, and the minutes that are left. */
  runs?: { programName: string; minutesLeft: number };
  /** The programs that it was last started with, the latest first. */
  lastPrograms?: string[];
}

/** An account with its home. */
export interface Household {
  email: string;
  name: string;
  surname: string;
  country: string;
  wantsCode?: boolean;
  lacksData?: boolean;
  /** There are pets, food, wine and receipts too. */
  isLivedIn?: boolean;
  appliances: Furnishing[];
  /** Air conditioners that are driven as one, by their names. */
  groups?: { name: string; members: string[] }[];
}
