/** A garment in the person's wardrobe, with what its care label says. */
export interface GarmentLabel {
  id: string;
  name?: string;
  /** The type of garment, which determines the picture. */
  kind?: string;
  tags?: readonly string[];
  symbols?: readonly string[];
  [detail: string]: unknown;
}

/** A care symbol recognised in a photo. */
export interface SymbolCluster {
  name: string;
  /** 0 to 1. */
  confidence: number;
}
