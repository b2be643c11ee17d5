import type { Model } from '@/appliances/catalogue/Model';
import type { Appliance } from '@/appliances/model/Appliance';
import type { Status } from '../appliances/HomeAppliance';

/** The initial data of an appliance: its model, and what differs from it. */
export interface Furnishing extends Partial<Omit<Appliance, 'applianceTypeName' | 'PK' | 'attributes'>> {
  model: Model;
  /** Merged over the attributes of the model. */
  attributes?: Record<string, string>;
  /** Values that differ from those of an idle appliance of the model. */
  status?: Status;
  isOffline?: boolean;
  /** Belongs to somebody else, who shares it. */
  isShared?: boolean;
  /** The program that is running at the start, and its remaining minutes. */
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
  /** Adds sample pets, food, wine and receipts. */
  isLivedIn?: boolean;
  /** Energy providers that are already linked. */
  energyProviders?: string[];
  appliances: Furnishing[];
  /** The appliances at the top of its home, by their names. */
  pinned?: string[];
  /** Groups of air conditioners that are controlled together, by the names of the appliances. */
  groups?: { name: string; members: string[] }[];
}
