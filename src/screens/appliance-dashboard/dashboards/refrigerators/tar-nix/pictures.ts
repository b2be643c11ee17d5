/*
 * Describes the picture of each food category by its motifs and ground. FoodCategoryTile builds
 * the same form of key from the end of a category's name.
 */
import type { PictureTable } from '@/media/pictures/model/PictureRow';

/**
 * The satisfies check validates the rows but keeps the literal keys in the type.
 */
export const pictures = {
  'TAR_NIX.FOOD.FISH': { motifs: ['fish', 'shrimp', 'lemon'], ground: 'sky' },
  'TAR_NIX.FOOD.MEAT': { motifs: ['cut-of-meat', 'herb'], ground: 'rose' },
  'TAR_NIX.FOOD.POULTRY': { motifs: ['poultry-leg', 'herb'], ground: 'peach' },
  'TAR_NIX.FOOD.PASTA': { motifs: ['spaghetti', 'cooked-rice'], ground: 'butter' },
  'TAR_NIX.FOOD.COLD_CUTS': { motifs: ['bacon', 'olive'], ground: 'sand' },
  'TAR_NIX.FOOD.CHEESES': { motifs: ['cheese-wedge', 'grapes'], ground: 'lilac' },
  'TAR_NIX.FOOD.VEGETABLES': { motifs: ['broccoli', 'carrot', 'tomato'], ground: 'mint' },
  'TAR_NIX.FOOD.FRUIT': { motifs: ['red-apple', 'pear', 'strawberry'], ground: 'butter' },
} satisfies PictureTable;
