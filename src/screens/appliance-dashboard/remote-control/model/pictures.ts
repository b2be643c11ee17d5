/*
 * Describes the app's own pictures for the remote control steps, each by three motifs and a
 * ground. The keys are the names that step and stepsFrom accept, so renaming one here breaks the
 * build wherever the old name is still used.
 */
import type { PictureTable } from '@/media/pictures/model/PictureRow';

const finger = 'backhand-index-pointing-up';

/**
 * Checked with satisfies rather than annotated as a PictureTable, so the exact keys stay known to
 * the compiler. OwnPicture is derived from them and would be no narrower than the table's own key
 * type otherwise.
 */
export const pictures = {
  'remote-key': { motifs: ['wireless', finger, 'control-knobs'], ground: 'sky' },
  'remote-ready': { motifs: ['mobile-phone', 'wireless', 'check-mark-button'], ground: 'mint' },
  'remote-washer-door': { motifs: ['WM', 'basket', 't-shirt'], ground: 'sand' },
  'remote-washer-dial': { motifs: ['WM', 'control-knobs', 'wireless'], ground: 'sky' },
  'remote-washer-key': { motifs: ['WM', finger, 'wireless'], ground: 'sky' },
  'remote-washer-menu': { motifs: ['WM', 'gear', finger], ground: 'lilac' },
  'remote-washer-tanks': { motifs: ['WM', 'lotion-bottle', 'bubbles'], ground: 'mint' },
  'remote-dryer-dial': { motifs: ['TD', 'control-knobs', 'wireless'], ground: 'butter' },
  'remote-dryer-key': { motifs: ['TD', finger, 'wireless'], ground: 'butter' },
  'remote-dryer-paused': { motifs: ['TD', 'pause-button', finger], ground: 'peach' },
  'remote-oven-settings': { motifs: ['OV', 'gear', finger], ground: 'lilac' },
  'remote-oven-dial': { motifs: ['OV', 'control-knobs', 'wireless'], ground: 'sand' },
  'remote-oven-key': { motifs: ['OV', finger, 'wireless'], ground: 'peach' },
  'remote-oven-on': { motifs: ['OV', 'wireless', 'check-mark-button'], ground: 'mint' },
  'remote-microwave': { motifs: ['MW', 'gear', finger], ground: 'lilac' },
  'CAB.REMOTE_CONTROL_ACTIVATION.IMAGE': { motifs: ['NC', finger, 'wireless'], ground: 'sky' },
} satisfies PictureTable;
