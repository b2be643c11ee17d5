/*
 * Draws six round faces by stacking layers: a white disc, a coloured disc and then white features,
 * which would be hidden if they came earlier. The green and red faces draw their own eyes instead
 * of the shared dots.
 */
import { area, iconFamily, lines } from '../iconRows.ts';
import { ring } from '../shapes.ts';

const white = '#FFF';
const eyes = area(white, ring(11.5, 13, 1.5), ring(20.5, 13, 1.5));
const drawn = (...shapes: string[]) => ({ ...lines(white, ...shapes), lineWidth: 2 });
/**
 * The coloured disc is one unit smaller in radius than the white one, 13 against 14, which leaves
 * a thin white rim.
 */
const face = (color: string, ...features: ReturnType<typeof area>[]) => [
  area(white, ring(16, 16, 14)),
  area(color, ring(16, 16, 13)),
  ...features,
];

/** Faces from the best level to the worst, and one for an unknown level. */
export const levelFaces = iconFamily(
  { size: 32 },
  {
    GreenFace: face(
      '#35793B',
      drawn('M9.5 13.5q2-2.5 4 0M18.5 13.5q2-2.5 4 0'),
      area(white, 'M9.5 17.5h13a6.5 6.5 0 0 1-13 0z'),
    ),
    LightGreenFace: face('#9FAD1D', eyes, drawn('M10.5 19q5.5 5.5 11 0')),
    YellowFace: face('#FFD52C', eyes, drawn('M11 20.5h10')),
    OrangeFace: face('#FF8C00', eyes, drawn('M10.5 22q5.5-5 11 0')),
    RedFace: face('#F33', drawn('M9.5 11.5l4 2M22.5 11.5l-4 2M10 22.5q6-7.5 12 0')),
    NotAvailable: face('#B0B0B0', { ...lines(white, 'M16 9.5v8.5'), lineWidth: 2.5 }, area(white, ring(16, 22.5, 1.6))),
  },
);
