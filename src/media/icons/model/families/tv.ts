/*
 * Maps the remote control's buttons to motifs in a common grey, with separate colours for the two
 * television pictures.
 */
import { area, iconFamily } from '../iconRows.ts';
import { box } from '../shapes.ts';

/**
 * Serves twice in TvMenuIcon: as the paint of the full tile, and nested as the `or` of the
 * television on it.
 */
const square = { from: 'fill', or: '#000' } as const;

/** The buttons of the television's remote control. */
export const tv = iconFamily(
  { size: 40, paint: '#6E6E6E' },
  {
    BackTv: 'undo',
    HamburgerMenu: 'menu',
    Mute: 'volume_off',
    SmartTvIcon: { motif: 'tvOnLegs', paint: { from: 'color', or: '#313131' } },
    TvHome: 'home',
    TvLetters: 'tabler:abc',
    TvMenuIcon: [area(square, box(0, 0, 40, 40, 0)), { motif: 'tvOnLegs', paint: { from: 'color', or: square } }],
    TvMinus: { motif: 'remove', opacity: 'asGiven' },
    TvNumbers: 'tabler:number-123',
    TvPlus: { motif: 'add', opacity: 'asGiven' },
    TvSource: 'input',
  },
);
