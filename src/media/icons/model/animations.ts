import type { AnimatedPart, Animation } from './Animation.ts';
import { arc, ring } from './shapes.ts';
import { workingAnimations } from './workingAnimations.ts';

const [deep, bright, light] = ['#0A648B', '#28ABE3', '#FFC400'];

/** Shown on the tile of a working appliance, in its colours. */
const onTile = '#0A4A68';

const working = Object.entries(workingAnimations).map(
  ([name, { still, moving, movement, isFilled }]): [string, Animation] => [
    `assets/DS/ICON_WORKING_APPLIANCE/${name}`,
    {
      size: [24, 24],
      parts: [
        { paths: moving, color: onTile, isFilled, movement },
        { paths: still, color: onTile },
      ],
    },
  ],
);

/** The light of the logo, circling as a spinner. */
const roundTrip = (centre: number, radius: number, lineWidth: number): AnimatedPart[] => {
  const movement = { turns: [centre, centre], seconds: 1.6 } satisfies AnimatedPart['movement'];
  return [
    { paths: [ring(centre, centre - radius, lineWidth * 0.9)], color: light, isFilled: true, movement },
    { paths: [arc(centre, centre, radius, -80, 0)], color: bright, lineWidth, movement },
    { paths: [ring(centre, centre, radius)], color: '#CFE4EE', lineWidth },
  ];
};

/** The animations by their output paths: those of the app, and the assets that the cloud lists. */
export const animations: Record<string, Animation> = {
  ...Object.fromEntries(working),
  'assets/ANIMAT/LOADING_SPINNER': { size: [40, 40], parts: roundTrip(20, 16, 3.5) },
  'animations/loading': {
    size: [112, 112],
    parts: [
      ...roundTrip(56, 46, 5),
      { paths: ['M41 36v40'], color: deep, lineWidth: 9 },
      { paths: ['M71 36c-11 4-23.5 13-23.5 20s12.5 16 23.5 20'], color: bright, lineWidth: 9 },
    ],
  },
  // The first frame looks like the static logo, so that the change isn't noticed.
  'animations/logo': {
    size: [142, 64],
    parts: [
      { paths: [ring(44, 32, 5.5)], color: light, isFilled: true },
      { paths: ['M15 12v40M64 26v14.5a11.5 11.5 0 0 0 23 0V26M102 26l13 26 13-26'], color: deep, lineWidth: 9 },
      { paths: ['M45 12c-11 4-23.5 13-23.5 20s12.5 16 23.5 20'], color: bright, lineWidth: 9 },
      {
        paths: [ring(44, 32, 5.5)],
        color: light,
        isFilled: true,
        movement: { spreads: [44, 32], to: 3, seconds: 2 },
      },
    ],
  },
};
