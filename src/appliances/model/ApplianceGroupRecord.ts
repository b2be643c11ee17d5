/** Several air conditioners that are driven as one. */
export interface ApplianceGroupRecord {
  id: string;
  name: string;
  /** The members' MAC addresses. */
  appliances: string[];
  PK?: string;
  SK?: string;
  createdAt?: unknown;
  updatedAt?: unknown;
}
