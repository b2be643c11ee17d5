export interface Garment {
  id: string;
  name: string;
  /** Grams of one piece. */
  weight: number;
  quantity: number;
}

/** The service's kinds of garments, with none of them counted. One without a name or a weight is of no use. */
export const garmentsOf = (kinds: Record<string, { Garment: string; Weight: number }> | undefined): Garment[] =>
  Object.entries(kinds ?? {})
    .filter(([, kind]) => typeof kind?.Garment === 'string' && kind.Weight > 0)
    .map(([id, kind]) => ({ id, name: kind.Garment, weight: kind.Weight, quantity: 0 }));

export const gramsOf = (garments: readonly Garment[]) =>
  garments.reduce((sum, { weight, quantity }) => sum + weight * quantity, 0);
