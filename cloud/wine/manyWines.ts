import { otherSampleWines, sampleWines } from '@/services/clients/wines/sampleWines';
import type { NewWine } from '@/services/model/records/wineRecords';

const samples = [...sampleWines, ...otherSampleWines];

/** The samples again and again, each time a vintage older, dearer and with other bottles left. */
export const manyWines = (count: number): NewWine[] =>
  Array.from({ length: count }, (_, index) => {
    const sample = samples[index % samples.length]!;
    const round = Math.floor(index / samples.length);
    return {
      ...sample,
      vivinoWineId: sample.vivinoWineId && `${sample.vivinoWineId}${round}`,
      year: sample.year && sample.year - round,
      price: sample.price && sample.price + round,
      quantity: (sample.quantity + round) % 12,
    };
  });
