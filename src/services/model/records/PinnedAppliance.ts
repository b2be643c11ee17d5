/** An appliance that stands first on the home screen. */
export interface PinnedAppliance {
  macAddress: string;
}
