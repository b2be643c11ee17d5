/*
 * Pairs picture names with motifs and a ground. The `outdoor-` names end in a kind from `AQEnums`,
 * because `OutdoorTab` builds them that way.
 */
import type { PictureTable } from '@/media/pictures/model/PictureRow';

export const pictures = {
  'allergen-birch': { motifs: ['deciduous-tree'], ground: 'mint' },
  'allergen-grass': { motifs: ['sheaf-of-rice'], ground: 'sky' },
  'allergen-olive': { motifs: ['olive'], ground: 'sand' },
  'allergen-ragweed': { motifs: ['herb'], ground: 'butter' },
  'outdoor-AQI': { motifs: ['sun-behind-small-cloud'], ground: 'sky' },
  'outdoor-POLLEN': { motifs: ['sunflower'], ground: 'mint' },
} satisfies PictureTable;
