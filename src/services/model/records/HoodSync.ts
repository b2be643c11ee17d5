/** A change of the pairing in which a hood follows a hob. `hood` and `hob` are MAC addresses. */
export interface HoodSync {
  hood: string;
  /** Undefined to pause or resume the existing pairing. */
  hob?: string;
  on: boolean;
}
