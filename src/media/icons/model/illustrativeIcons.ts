/*
 * Draws cleaning appliances and a mattress in white and a pale tint with dark outlines. Three
 * local helpers fix the colours, so the rows contain only paths in the 60-unit canvas, shown at a
 * size of 32.
 */
import { area, body, iconFamily, lines } from './iconRows.ts';
import { box, ring } from './shapes.ts';

/**
 * Used for outlines and also for filled spots, such as the canister's wheels, so both change
 * together.
 */
const ink = { from: 'color', or: '#313131' } as const;
/**
 * Several shapes are joined into one path without a separator, so each must start with its own
 * absolute M.
 */
const white = (...shapes: string[]) => body('#FFF', ink, ...shapes);
const tinted = (...shapes: string[]) => body('#CCE3E8', ink, ...shapes);
const details = (...shapes: string[]) => lines(ink, ...shapes);

/** The design system's pictures in two tones, on a canvas of 60 units. */
export const illustrativeIcons = iconFamily(
  { size: 32, viewBox: '0 0 60 60', sizing: 'size' },
  {
    'icon.illustrative.vacuumCleaner': [
      details('M33 20L21 47'),
      tinted('M36.5 5.5l9 4-5.5 14.5-10-4.5z'),
      white('M45.5 9.5l5 2.25-4 9.5-4.75-2.25z', 'M10 53.5l2-6a2 2 0 0 1 1.9-1.4h15.2a2 2 0 0 1 1.9 1.4l2 6z'),
    ],
    'icon.illustrative.vacuumUpright': [
      details('M30 5v13M26 5h8'),
      white('M22 45V24a6 6 0 0 1 6-6h4a6 6 0 0 1 6 6v21z'),
      tinted(box(26, 25, 8, 13, 4), 'M14 54v-5a4 4 0 0 1 4-4h24a4 4 0 0 1 4 4v5z'),
    ],
    'icon.illustrative.canister': [
      details('M27 33c0-16-2-26 7-26 8 0 9 8 10.5 17L48 47.5'),
      white(
        'M5 46c0-8 6-14 14-14h6c6 0 10 5 10 11v3a3 3 0 0 1-3 3H8a3 3 0 0 1-3-3z',
        'M41 54l1.5-5a2 2 0 0 1 1.9-1.5h7.2a2 2 0 0 1 1.9 1.5L55 54z',
      ),
      tinted(ring(14, 47, 6)),
      area(ink, ring(14, 47, 1.5), ring(29, 50, 2.5)),
    ],
    'icon.illustrative.mattress': [
      details('M30 7v10M26 7h8'),
      white('M15 38V26a9 9 0 0 1 9-9h12a9 9 0 0 1 9 9v12z'),
      tinted('M9 38h42v7a3 3 0 0 1-3 3H12a3 3 0 0 1-3-3z'),
      details('M6 54h48M23 27h14'),
    ],
  },
);

/**
 * Derived from the rows: adding a picture extends the type, and renaming one breaks its typed
 * users at compile time.
 */
export type IconIllustrativeName = keyof typeof illustrativeIcons;
