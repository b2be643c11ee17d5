/*
 * Draws water heaters, a tank and a solar inverter. The three drawings that hold water share
 * sightGlass, which derives its coil, water level and bubbles from one rectangle, so each can use
 * its own size. Pipes are listed before the housing, which hides the ends that enter it.
 */
import { box, fan, rays, ring } from '../../../icons/model/shapes.ts';
import { bubbles, display, feet, housing, knob, lamp, shadow, stream } from '../fittings.ts';
import { drifts, glows, turns } from '../motions.ts';
import { blue, coral, deepBlue, glass, pale, shade, steel, tint, water, yellow } from '../palette.ts';
import { atWork, detail, fineLine, flat, line, moving, solid, stroke, tube } from '../pen.ts';

/** A window into a tank: the heating coil at its bottom glows, and bubbles rise from it. */
function sightGlass(x: number, y: number, width: number, height: number) {
  const [outline, middle, bottom] = [box(x, y, width, height, 4), x + width / 2, y + height];
  // The coil goes right, left, right and left again in steps of 4. For sightGlass(46, 19, 28, 44)
  // the bottom is 63: the coil starts at 47, 47, turns at x = 67 and 53, and ends at y = 59, 4
  // above the bottom.
  const coil = `M${x + 1} ${bottom - 16}h${width - 8}a2 2 0 0 1 0 4H${x + 7}a2 2 0 0 0 0 4h${width - 14}a2 2 0 0 1 0 4H${x + 1}`;
  // The surface lies 8 below the top. Its first half is a crest and t mirrors it into a trough, so
  // the wave ends at the right edge for any width. The lower corners repeat the outline's radius
  // of 4.
  const level = `M${x} ${y + 8}q${width / 4}-3 ${width / 2} 0t${width / 2} 0V${bottom - 4}q0 4-4 4H${x + 4}q-4 0-4-4z`;
  // The coil is painted up to three times in the same place: blue as a base, yellow over it at
  // work, and coral on top with the glow, so that the colour shifts between the last two.
  return [
    flat(pale, outline),
    flat(water, level),
    stroke(deepBlue, 2, coil),
    atWork(stroke(yellow, 2.2, coil), moving(glows(2), stroke(coral, 2.4, coil))),
    stream(
      drifts(0, -7),
      bubbles([middle - 5, bottom - 22, 2], [middle + 4, y + 14, 1.4]),
      bubbles([middle + 4, bottom - 21, 1.6], [middle - 2, y + 14, 1.8]),
    ),
    fineLine(outline),
  ];
}

export const waterHeater = () => [
  tube(coral, 3, 'M50 94v11a5 5 0 0 1-5 5H34'),
  tube(blue, 3, 'M70 94v11a5 5 0 0 0 5 5h11'),
  housing(33, 7, 54, 90, 20),
  sightGlass(46, 19, 28, 44),
  line('M33 70h54'),
  display(43, 77, 19),
  knob(71, 81),
];

/**
 * The dark cap repeats the housing's corner radius of 11, so both outlines meet at the top. The
 * blades of 10 turn inside a ring of 12 and do not reach its edge.
 */
export const heatPumpWaterHeater = () => [
  feet(46, 74, 108),
  tube(coral, 3, 'M82 52h9a4 4 0 0 1 4 4v6'),
  tube(blue, 3, 'M82 94h9a4 4 0 0 1 4 4v8'),
  housing(35, 6, 50, 102, 11),
  solid(deepBlue, 'M35 38V17A11 11 0 0 1 46 6h28a11 11 0 0 1 11 11v21z'),
  detail(glass, ring(60, 22, 12)),
  moving(turns(60, 22, 1.8), flat(tint, fan(60, 22, 10))),
  display(50, 44, 20),
  sightGlass(47, 58, 26, 42),
];

export const waterTank = () => [
  feet(44, 76),
  tube(coral, 3, 'M60 16v-4a4 4 0 0 1 4-4h22'),
  tube(coral, 3, 'M34 58H24a4 4 0 0 1-4-4V44'),
  tube(blue, 3, 'M86 88h10a4 4 0 0 1 4 4v15'),
  housing(31, 16, 58, 91, 16),
  stroke(shade, 1.6, 'M32.5 43h55'),
  detail(pale, ring(60, 30, 7.5)),
  stroke(coral, 1.8, 'M60 31l3.5-4'),
  lamp(75, 32),
  sightGlass(45, 50, 30, 47),
];

/**
 * The rays turn while the sun's disc stands still. The glow has a radius of 14.2 inside a ring of
 * 15, which leaves the ring's outline uncovered, and the bolt comes last so that it shows in each
 * state.
 */
export const inverter = () => [
  shadow(50),
  moving(turns(27, 24, 16), stroke(yellow, 3, rays(27, 24, 14, 19))),
  solid(yellow, ring(27, 24, 9.5)),
  line('M22 96v13M52 96v13'),
  solid(deepBlue, 'M17 54h52l-6 43H6z'),
  stroke(water, 1.4, 'M34 56L25.5 95M51 56l-7 39M15.5 68H65M12 82.5h51'),
  line('M80 92v10a7 7 0 0 1-7 7H52M96 92v17'),
  detail(steel, box(76, 88, 8, 8, 1.5), box(92, 88, 8, 8, 1.5)),
  housing(64, 32, 48, 59, 8),
  display(72, 39, 22),
  lamp(101, 43),
  detail(pale, ring(87, 68, 15)),
  atWork(moving(glows(2), flat('#FFE58A', ring(87, 68, 14.2)))),
  detail(yellow, 'M89 57l-9 13h6l-2 9 10-13h-6z'),
];
