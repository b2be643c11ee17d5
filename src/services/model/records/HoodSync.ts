/** A change of how a hood follows a hob. Both are named by their MAC addresses. */
export interface HoodSync {
  hood: string;
  /** Left out to pause or resume the pairing that there is. */
  hob?: string;
  on: boolean;
}
