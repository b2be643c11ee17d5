/*
 * Declares the pictures of the onboarding tours as plain data: a picture's name leads to the
 * motifs it shows and the ground behind them. Nothing is drawn or looked up here. The names also
 * serve as a type, by which the tours' steps are checked.
 */
import type { PictureTable } from '@/media/pictures/model/PictureRow';

/**
 * `satisfies` checks the rows against the table's type but keeps their literal names, which `keyof
 * typeof pictures` needs. Renaming a row therefore breaks the compilation of any step that still
 * uses the old name.
 */
export const pictures = {
  'onboarding-tour-home': { motifs: ['mobile-phone', 'house', 'bell'], ground: 'sky' },
  'onboarding-tour-tips': { motifs: ['light-bulb', 'sponge', 'seedling'], ground: 'butter' },
  'onboarding-tour-help': { motifs: ['ring-buoy', 'open-book', 'telephone-receiver'], ground: 'mint' },
  'onboarding-robot-floor': { motifs: ['RVC', 'socks', 'teddy-bear'], ground: 'sand' },
  'onboarding-robot-map': { motifs: ['RVC', 'world-map', 'compass'], ground: 'sky' },
  'onboarding-robot-plan': { motifs: ['RVC', 'spiral-calendar', 'sparkles'], ground: 'lilac' },
  'onboarding-purifier-place': { motifs: ['AP', 'couch-and-lamp', 'potted-plant'], ground: 'mint' },
  'onboarding-purifier-air': { motifs: ['AP', 'blossom', 'leaf-fluttering-in-wind'], ground: 'sky' },
  'onboarding-inverter-flow': { motifs: ['IN', 'sun', 'house'], ground: 'butter' },
  'onboarding-inverter-battery': { motifs: ['battery', 'crescent-moon', 'light-bulb'], ground: 'night' },
  'onboarding-tank-fill': { motifs: ['WM', 'lotion-bottle', 'droplet'], ground: 'sky' },
  'onboarding-tank-delivery': { motifs: ['package', 'delivery-truck', 'house'], ground: 'peach' },
  'onboarding-locator-search': { motifs: ['magnifying-glass-tilted-left', 'cheese-wedge', 'tomato'], ground: 'mint' },
  'onboarding-locator-shelf': { motifs: ['REF', 'leafy-green', 'fish'], ground: 'sky' },
} satisfies PictureTable;
