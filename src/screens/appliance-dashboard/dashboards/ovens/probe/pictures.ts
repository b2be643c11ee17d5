/*
 * Describes the probe's illustrations as data, with the motifs and the ground of each picture
 * listed under the key by which a page asks for it.
 */
import type { PictureTable } from '@/media/pictures/model/PictureRow';

/**
 * A key has to match the asset name in the pages exactly: the page for a fruitless search asks for
 * 'IMAGES.SP.RANGE', for example. `arrangement` is optional, and one row sets it. A new row needs
 * at least `motifs` and `ground`, like those here.
 */
export const pictures: PictureTable = {
  'ANIMAT.STAND_ALONE_PROBE.WALKTHROUGH.STEP_01': {
    motifs: ['battery', 'electric-plug', 'thermometer'],
    ground: 'mint',
  },
  'ANIMAT.STAND_ALONE_PROBE.WALKTHROUGH.STEP_02': { motifs: ['SP', 'poultry-leg', 'fish'], ground: 'peach' },
  'ANIMAT.STAND_ALONE_PROBE.WALKTHROUGH.STEP_03': { motifs: ['thermometer', 'cut-of-meat', 'fire'], ground: 'butter' },
  'ANIMAT.STAND_ALONE_PROBE.WALKTHROUGH.STEP_04': { motifs: ['mobile-phone', 'bell', 'SP'], ground: 'sky' },
  'IMAGES.SP.INSERT': { motifs: ['SP'], ground: 'peach' },
  'IMAGES.SP.SCREEN_ON': { motifs: ['mobile-phone', 'SP', 'bell'], ground: 'sky' },
  'IMAGES.SP.CHANGE_TARGET': { motifs: ['SP', 'thermometer'], ground: 'butter' },
  'IMAGES.SP.CHARGE': { motifs: ['low-battery', 'electric-plug', 'thermometer'], ground: 'mint' },
  'IMAGES.SP.RANGE': { motifs: ['mobile-phone', 'SP', 'antenna-bars'], ground: 'sky' },
  'IMAGES.SP.CLEAN': { motifs: ['sponge', 'thermometer', 'droplet'], ground: 'lilac' },
  'IMAGES.OV.PROBE_PAIRING.STEP_1': { motifs: ['thermometer', 'sponge'], ground: 'mint', arrangement: 'shelf' },
  'IMAGES.OV.PROBE_PAIRING.STEP_2': { motifs: ['SP', 'poultry-leg'], ground: 'peach' },
  'IMAGES.OV.PROBE_PAIRING.STEP_3': { motifs: ['OV', 'electric-plug', 'SP'], ground: 'sky' },
  'IMAGES.OV.PROBE_PAIRING.STEP_4': { motifs: ['OV', 'thermometer', 'mobile-phone'], ground: 'butter' },
};
