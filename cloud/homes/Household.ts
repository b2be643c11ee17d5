import type { Model } from '@/appliances/catalogue/Model';
import type { Appliance } from '@/appliances/model/Appliance';
import type { Status } from '../appliances/HomeAppliance';

/** An appliance as it comes into a home: its model, and what is different about this one. */
export interface Furnishing extends Partial<Omit<Appliance, 'applianceTypeName' | 'PK' | 'attributes'>> {
  model: Model;
  /** They stand in its record, and over those of its model. */
  attributes?: Record<string, string>;
  /** Values that differ from those of an idle appliance of the model. */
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
  /** Linked from the start. */
  energyProviders?: string[];
  appliances: Furnishing[];
  /** The appliances at the top of its home, by their names. */
  pinned?: string[];
  /** Air conditioners that are driven as one, by their names. */
  groups?: { name: string; members: string[] }[];
}
