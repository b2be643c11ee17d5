import type { PictureTable } from '@/media/pictures/model/PictureRow';

/** The pictures of the demo's hints. */
export const pictures = {
  AC_HINT_GA: { motifs: ['AC', 'speech-balloon', 'studio-microphone'], ground: 'sky' },
  AC_HINT_SENSOR: { motifs: ['AC', 'person-walking', 'leaf-fluttering-in-wind'], ground: 'mint' },
  AC_HINT_TIMER: { motifs: ['AC', 'alarm-clock', 'crescent-moon'], ground: 'lilac' },
  OV_HINT_FIRST_USAGE: { motifs: ['OV', 'sparkles', 'fire'], ground: 'butter' },
  OV_HINT_POTATOES: { motifs: ['potato', 'herb', 'garlic', 'butter'], ground: 'peach', arrangement: 'plate' },
  'OV_HINT_GORVA BAKE': { motifs: ['OV', 'bread', 'pie'], ground: 'sand', arrangement: 'shelf' },
  OV_HINTS_CAT_CLEAN: { motifs: ['OV', 'sponge', 'bubbles'], ground: 'sky' },
  OV_HINTS_CAT_ENJOY_FUNCTION: { motifs: ['OV', 'control-knobs', 'timer-clock'], ground: 'lilac' },
  OV_HINTS_CAT_WHAT_COOK: { motifs: ['shallow-pan-of-food', 'tomato', 'bell-pepper', 'onion'], ground: 'peach' },
} satisfies PictureTable;
