/** The feature that has opened the camera. */
export interface CameraOrigin {
  originScreenCamera?: boolean;
  originScreenScan?: boolean;
  isWc?: boolean;
  isSnapAndDry?: boolean;
  isWashing?: boolean;
  isScanInventory?: boolean;
  /** The feature's name in analytics. */
  mixpanelWowFeature?: string;
}

const flags = {
  isSnapAndDry: 'snap_and_dry',
  isWc: 'wine_label',
  isScanInventory: 'inventory_scan',
  isWashing: 'snap_and_wash',
  originScreenScan: 'label_scan',
  originScreenCamera: 'camera',
} as const;

/** The analytics name of the feature. */
export const featureOf = (origin: CameraOrigin): string | undefined =>
  origin.mixpanelWowFeature ?? Object.entries(flags).find(([flag]) => origin[flag as keyof typeof flags])?.[1];
