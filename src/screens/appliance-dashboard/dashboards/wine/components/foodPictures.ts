import type { PictureTable } from '@/media/pictures/model/PictureRow';

/** Pictures of the dishes that match wines, by code. */
export const pictures = {
  'wine-food-APERITIF': { motifs: ['clinking-glasses', 'olive', 'pretzel'], ground: 'butter' },
  'wine-food-APPETIZERS': { motifs: ['bento-box', 'olive', 'tomato', 'bread'], ground: 'mint' },
  'wine-food-BEEF': { motifs: ['cut-of-meat', 'herb', 'salt'], ground: 'rose', arrangement: 'plate' },
  'wine-food-CHEESE': { motifs: ['cheese-wedge', 'grapes', 'bread'], ground: 'butter', arrangement: 'shelf' },
  'wine-food-POULTRY': { motifs: ['poultry-leg', 'herb', 'lemon'], ground: 'sand', arrangement: 'plate' },
  'wine-food-DESSERTS_SWEET': { motifs: ['custard', 'strawberry', 'cookie'], ground: 'peach' },
  'wine-food-FISH': { motifs: ['fish', 'lemon', 'herb'], ground: 'sky', arrangement: 'plate' },
  'wine-food-FRUITY_DESSERT': { motifs: ['pie', 'peach', 'blueberries'], ground: 'peach' },
  'wine-food-GAME': { motifs: ['deer', 'evergreen-tree', 'mushroom'], ground: 'mint' },
  'wine-food-CHEESE_HARD': { motifs: ['cheese-wedge', 'rice-cracker', 'olive'], ground: 'sand', arrangement: 'plate' },
  'wine-food-JUNK': { motifs: ['hamburger', 'french-fries', 'tomato'], ground: 'butter' },
  'wine-food-LAMB': { motifs: ['ewe', 'herb', 'meat-on-bone'], ground: 'mint' },
  'wine-food-LEAN_FISH': { motifs: ['tropical-fish', 'herb', 'salt'], ground: 'mint', arrangement: 'plate' },
  'wine-food-MEAT': { motifs: ['meat-on-bone', 'herb', 'onion'], ground: 'peach', arrangement: 'plate' },
  'wine-food-MUSHROOMS': { motifs: ['brown-mushroom', 'herb', 'onion'], ground: 'sand' },
  'wine-food-PASTA': { motifs: ['spaghetti', 'tomato', 'herb'], ground: 'peach' },
  'wine-food-PORK': { motifs: ['pig', 'bacon', 'herb'], ground: 'rose' },
  'wine-food-SHELLFISH': { motifs: ['oyster', 'lobster', 'lemon'], ground: 'sky' },
  'wine-food-CHEESE_SOFT': { motifs: ['fondue', 'cheese-wedge', 'bread'], ground: 'rose' },
  'wine-food-SPICY': { motifs: ['hot-pepper', 'curry-rice', 'onion'], ground: 'peach' },
  'wine-food-FISH_RICH': { motifs: ['sushi', 'fish', 'lemon'], ground: 'mint' },
  'wine-food-SWEET_DESSERT': { motifs: ['shortcake', 'cupcake', 'chocolate-bar'], ground: 'rose' },
  'wine-food-VEAL': { motifs: ['cow', 'cut-of-meat', 'herb'], ground: 'sand' },
  'wine-food-VEGETARIAN': { motifs: ['green-salad', 'carrot', 'tomato'], ground: 'mint', arrangement: 'plate' },
} satisfies PictureTable;
