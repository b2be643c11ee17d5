/** When a dishwasher may wait for cheap energy. */
export interface EcoDelayStart {
  isActive: boolean;
  [choice: string]: unknown;
}

/** What eco delay start offers to an appliance; empty where it isn't offered. */
export interface EcoDelayAppliances {
  /** Nobody has set it up yet. */
  firstConfiguration?: boolean;
  slotsSuggested?: boolean;
}
