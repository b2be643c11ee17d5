/** What a camera screen photographs. */
export const OverlayType = {
  RECEIPT_SCAN: 'RECEIPT_SCAN',
  /** A garment's care label. */
  LABEL_SCAN: 'LABEL_SCAN',
  /** A wine's label, for the wine-rating service. */
  VIVINO_SCAN: 'VIVINO_SCAN',
  /** The same, for the virtual wine cellar. */
  VWC_VIVINO_SCAN: 'VWC_VIVINO_SCAN',
  VWC_VIVINO_SCAN_SNAPSHOT: 'VWC_VIVINO_SCAN_SNAPSHOT',
  /** The drum of a dryer. */
  SNAP_AND_DRY: 'SNAP_AND_DRY',
  /** A load of laundry. */
  SNAP_AND_WASH: 'SNAP_AND_WASH',
  /** Food. */
  SNAP_AND_COOK: 'SNAP_AND_COOK',
  DW_UPPER_BASKET: 'DW_UPPER_BASKET',
  DW_LOWER_BASKET: 'DW_LOWER_BASKET',
  GARMENT_SCAN: 'GARMENT_SCAN',
  PET: 'PET',
} as const;
export type OverlayType = (typeof OverlayType)[keyof typeof OverlayType];
