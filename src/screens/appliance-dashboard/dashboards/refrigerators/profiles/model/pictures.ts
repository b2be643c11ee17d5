/*
 * Describes each bundled picture by its motifs and its ground, under the name by which it is
 * requested. A profile's key has to equal the icon name that brandProfiles builds from the id:
 * party_lover becomes 'profile-party_lover', underscore included. The two household pictures
 * belong to no profile.
 */
import type { PictureTable } from '@/media/pictures/model/PictureRow';

/**
 * `satisfies` checks the rows against PictureTable but keeps the keys known by name. A profile's
 * icon is a plain string, so the compiler doesn't notice if a new profile id has no picture here.
 */
export const pictures = {
  'profile-bio': { motifs: ['seedling', 'carrot', 'egg'], ground: 'mint' },
  'profile-vegetarian': { motifs: ['green-salad', 'egg', 'tomato'], ground: 'butter' },
  'profile-vegan': { motifs: ['broccoli', 'avocado', 'cucumber'], ground: 'mint' },
  'profile-party_lover': { motifs: ['clinking-glasses', 'party-popper', 'ice'], ground: 'lilac' },
  'profile-wannabe_chef': { motifs: ['shallow-pan-of-food', 'herb', 'tomato'], ground: 'peach' },
  'profile-ready_meal': { motifs: ['bento-box', 'pizza', 'takeout-box'], ground: 'sand' },
  'profile-one_course_meal': { motifs: ['pot-of-food', 'carrot', 'herb'], ground: 'butter' },
  'profile-cheese': { motifs: ['cheese-wedge', 'grapes', 'baguette-bread'], ground: 'sky' },
  'profile-dessert': { motifs: ['shortcake', 'strawberry', 'ice-cream'], ground: 'rose' },
  'profile-fish_sushi': { motifs: ['sushi', 'fish', 'rice-ball'], ground: 'sky' },
  'profile-meat': { motifs: ['cut-of-meat', 'meat-on-bone', 'herb'], ground: 'sand' },
  'profile-italian_cooking': { motifs: ['spaghetti', 'tomato', 'herb'], ground: 'mint' },
  'profile-sport_addict': { motifs: ['running-shoe', 'glass-of-milk', 'kiwi-fruit'], ground: 'butter' },
  'profile-health_conscious': { motifs: ['green-apple', 'avocado', 'fish'], ground: 'peach' },
  'profile-beauty_addict': { motifs: ['lotion-bottle', 'lipstick', 'cucumber'], ground: 'rose' },
  'household-small': { motifs: ['house'], ground: 'sky' },
  'household-big': { motifs: ['houses'], ground: 'mint' },
} satisfies PictureTable;
