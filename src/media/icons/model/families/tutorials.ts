/*
 * Defines hand-drawn arrows and small scenes for the app's explanations. The shared defaults are
 * empty, so each row has to bring its own size and colours. Arrows come from one helper; the three
 * steps of the snap tutorial spread `picture` and pass their parts through scene, which puts the
 * common backdrop first.
 */
import { area, iconFamily, lines } from '../iconRows.ts';
import { coral, drawn, filled, pale, scene, shirt, thick, tint, washer, white, yellow } from '../sceneParts.ts';
import { box, ring, sparkle } from '../shapes.ts';

/**
 * Not the `blue` of sceneParts, which is the lighter #28ABE3; this value is called deepBlue there.
 * Importing that `blue` instead would recolour the arrows.
 */
const blue = '#0A648B';
/**
 * The path holds the curved shaft and then, after a second M, the head. Its coordinates are units
 * of the given size, so changing the size alone does not scale the arrow.
 */
const arrow = (size: [number, number], path: string) => ({ size, layers: [{ ...lines(blue, path), lineWidth: 2.5 }] });
/**
 * With `viewBox: true` the canvas is 120 units, the one for which the parts from sceneParts are
 * drawn. Layers made by thick carry their own lineWidth.
 */
const picture = { size: 120, viewBox: true, sizing: 'square', lineWidth: 2.5 } as const;
/**
 * Takes the top left corner and returns two layers, so callers spread it. The short line is
 * centred, 15 + 8 + 15 = 38, and phone(41, 26) stands in the middle of the canvas, from 41 to 79.
 */
const phone = (x: number, y: number) => [filled(white, box(x, y, 38, 66, 6)), drawn(`M${x + 15} ${y + 60}h8`)];

/** Pointers and pictures that explain the app. */
export const tutorials = iconFamily(
  {},
  {
    ArrowLeftTutorialProgram: arrow([17, 31], 'M2 2c0 12 4 20 12 25M14.5 19.5V27.5H6.5'),
    ArrowTutorialFavorite: arrow([17, 31], 'M12 2C6.5 10 6 19 9 28.5M2.5 22.5L9 28.5l5.5-7'),
    ArrowTutorialProgram: arrow([17, 31], 'M5 2c5.5 8 6 17 3 26.5M14.5 22.5L8 28.5l-5.5-7'),
    ArrowTutorialSnap: arrow([31, 39], 'M28 2C28 18 18 30 4 34.5M11.5 26.5L4 34.5l10 2.5'),
    TutorialArrowLeft: arrow([38, 81], 'M35 78C10 62 4 34 9 4M2 13l7-9.5 8.5 8'),
    TutorialArrowRight: arrow([50, 75], 'M3 72c27-12 39-38 39-68M33 12l9-9 6 10.5'),
    TutorialHeart: { motif: 'favorite', size: 49, viewBox: true, place: 34, paint: '#28ABE3' },
    TutorialProgram: {
      size: [77, 84],
      takes: [],
      layers: [
        area('#258BB7', 'M12 18h18l7 8h22a5 5 0 0 1 5 5v36H12a5 5 0 0 1-5-5V23a5 5 0 0 1 5-5z'),
        area('#28ABE3', 'M22 36h47a4 4 0 0 1 4 5l-6 23a5 5 0 0 1-5 4H12a4 4 0 0 1-4-5l7-22a7 7 0 0 1 7-5z'),
      ],
    },
    TutorialSnap: {
      size: [77, 84],
      layers: [
        area('#28ABE3', 'M0 84V22A16 16 0 0 1 16 6h61v78z'),
        area('#C6DDE6', box(12, 18, 24, 52, 12)),
        area(blue, ring(24, 31, 8), ring(24, 57, 8)),
        { ...area('#C6DDE6', ring(29, 35, 13)), opacity: 0.6 },
      ],
    },
    SnapAndWashTutorialFirstStep: {
      ...picture,
      layers: scene(
        filled(coral, shirt(42, 44)),
        ...phone(62, 26),
        thick(blue, 3, 'M69 42v-7h7M93 42v-7h-7M69 62v7h7M93 62v7h-7'),
        filled(tint, ring(81, 52, 6)),
      ),
    },
    SnapAndWashTutorialSecondStep: {
      ...picture,
      layers: scene(
        ...phone(41, 26),
        filled(pale, box(47, 34, 26, 20, 3)),
        area(yellow, sparkle(60, 44, 7)),
        thick(tint, 4, 'M49 63h22M49 72h14'),
        thick(blue, 3, 'M86 52l6 6 12-13'),
      ),
    },
    SnapAndWashTutorialThirdStep: {
      ...picture,
      layers: scene(
        ...phone(18, 30),
        thick(blue, 4, 'M30 60l6 6 9-11'),
        ...washer(66, 42, 38, 50),
        drawn('M58 66l4 4-4 4M52 70h10'),
      ),
    },
  },
);
