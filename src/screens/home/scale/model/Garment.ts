import { getTranslatedText } from '@/app/core/translate';

export interface Garment {
  id: string;
  name: string;
  /** Grams of one piece. */
  weight: number;
  quantity: number;
}

/** Converts the response's garments, with all counts at 0. Entries without a name or a weight are left out. */
export const garmentsOf = (kinds: Record<string, { Garment: string; Weight: number }> | undefined): Garment[] =>
  Object.entries(kinds ?? {})
    .filter(([, kind]) => typeof kind?.Garment === 'string' && kind.Weight > 0)
    .map(([id, kind]) => ({ id, name: getTranslatedText(kind.Garment), weight: kind.Weight, quantity: 0 }));

export const gramsOf = (garments: readonly Garment[]) =>
  garments.reduce((sum, { weight, quantity }) => sum + weight * quantity, 0);
