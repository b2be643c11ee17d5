/*
 * Describes the pictures of the kitchen recipes by motifs, background and, for most food, an
 * arrangement on a plate. The keys are also the names that the recipe table may use.
 */
import type { PictureTable } from '@/media/pictures/model/PictureRow';

/**
 * `satisfies` checks the rows but keeps the exact keys. With a type annotation instead, `keyof
 * typeof pictures` could no longer tell a known name from a misspelt one.
 */
export const pictures = {
  GINGER_TEA: { motifs: ['teapot', 'lemon', 'honey-pot'], ground: 'butter' },
  GREEN_TEA: { motifs: ['teacup-without-handle', 'herb'], ground: 'mint' },
  CAPPUCCINO: { motifs: ['hot-beverage', 'glass-of-milk', 'croissant'], ground: 'sand' },
  ICED_COFFEE: { motifs: ['bubble-tea', 'ice', 'glass-of-milk'], ground: 'sky' },
  BERRY_SMOOTHIE: { motifs: ['cup-with-straw', 'strawberry', 'blueberries', 'banana'], ground: 'rose' },
  CARROT_SOUP: { motifs: ['pot-of-food', 'carrot', 'onion'], ground: 'peach' },
  PESTO: { motifs: ['herb', 'garlic', 'cheese-wedge'], ground: 'mint', arrangement: 'plate' },
  SALSA: { motifs: ['tomato', 'hot-pepper', 'onion'], ground: 'peach', arrangement: 'plate' },
  AVOCADO_TOAST: { motifs: ['bread', 'avocado', 'egg'], ground: 'mint', arrangement: 'plate' },
  BRUSCHETTA: { motifs: ['baguette-bread', 'tomato', 'garlic'], ground: 'sand', arrangement: 'plate' },
  WEDGES: { motifs: ['potato', 'herb', 'salt'], ground: 'butter', arrangement: 'plate' },
  BAKED_APPLES: { motifs: ['red-apple', 'honey-pot', 'chestnut'], ground: 'rose', arrangement: 'plate' },
} satisfies PictureTable;
