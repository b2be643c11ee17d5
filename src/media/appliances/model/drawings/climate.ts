/*
 * Builds the drawings of appliances that move, clean or condition air, as nested lists of parts in
 * which later parts cover earlier ones. Cooling and heating versions call one shared builder and
 * differ just in the colour and the sign they hand it. Builders that show a vent wrap its closed
 * look in a resting condition and its dark opening in atWork, so the two do not appear together.
 * Air and waves go through stream, which receives a motion and two groups of strokes. Positions
 * are plain numbers tuned to each other, so moving a housing means moving its vent, lamp and air
 * as well.
 */
import { arc, box, fan, flake, rays, ring } from '../../../icons/model/shapes.ts';
import type { Drawing } from '../Drawing.ts';
import { display, feet, housing, lamp, shadow, stream } from '../fittings.ts';
import { drifts, spreads, turns } from '../motions.ts';
import {
  blue,
  coral,
  deepBlue,
  glass,
  green,
  ink,
  mist,
  orange,
  shade,
  steel,
  tint,
  white,
  yellow,
} from '../palette.ts';
import { atWork, detail, faint, fineLine, flat, line, moving, placed, solid, stroke, tube, when } from '../pen.ts';

/** Centred on 0, 0: 104 wide and 38 high. */
const wallUnit = [
  faint(0.12, flat(ink, box(-49, -12, 102, 35, 11))),
  housing(-52, -19, 104, 38, 9),
  stroke(shade, 1.6, 'M-42-12h50'),
  display(22, -11, 19),
  lamp(-42, -1),
  line('M-52 6h104'),
  when(['idle', 'offline', 'faulty'], detail(steel, box(-41, 10, 82, 5, 2.5))),
  atWork(flat(ink, box(-42, 9.5, 84, 7, 2.5)), detail(white, 'M-41 15h82l3 6h-88z')),
];

/**
 * Both signs are drawn around 0, 0, so that placed can set them down wherever a builder wants them
 * and shrink them if the panel is small.
 */
const coolSign = stroke(blue, 2, flake(0, 0, 6.5));
const warmSign = [flat(orange, ring(0, 0, 3.6)), stroke(orange, 1.8, rays(0, 0, 6, 8))];

/**
 * The outer strokes bend away from the middle at x = 60. The straight middle one ends at y + 14 to
 * leave room for the sign at y + 26: with y = 72 the sign is centred at 98 and a flake of radius
 * 6.5 starts at 91.5, below the stroke's end at 86.
 */
const breeze = (y: number, color: string, sign: Drawing) =>
  stream(
    drifts(0, 10),
    [stroke(color, 3, `M28 ${y}q0 12-8 20M60 ${y}v14M92 ${y}q0 12 8 20`), placed({ x: 60, y: y + 26 }, sign)],
    stroke(color, 3, `M44 ${y + 2}q0 15-5 26M76 ${y + 2}q0 15 5 26`),
  );

/**
 * The states in which the vent is closed. wallUnit has to repeat this list, because it is built
 * while the module loads, before this constant is initialised, so a change to the resting states
 * belongs in both places.
 */
const atRest = (...parts: Drawing[]) => when(['idle', 'offline', 'faulty'], ...parts);

/** The remote control, which takes the place of the air while the unit rests. */
const remoteAt = (y: number) =>
  atRest(
    placed(
      { x: 60, y, degrees: 14 },
      solid(white, box(-8, -16, 16, 32, 4)),
      flat(tint, box(-4.5, -12, 9, 9, 1.5)),
      flat(coral, ring(0, 3, 2.4)),
      stroke(shade, 2.2, 'M-3 10h.1M3 10h.1'),
    ),
  );

/**
 * The wall unit is 38 high and centred at y = 41, so it ends at 60 and the air from 72 starts
 * clear of it. The remote at 92 lies in the same area as the air.
 */
const airConditionerWith = (color: string, sign: Drawing) => [
  placed({ x: 60, y: 41 }, wallUnit),
  remoteAt(92),
  breeze(72, color, sign),
];
/**
 * Each call builds a new list, while wallUnit is made once on loading and is also used by the
 * group drawings.
 */
export const airConditioner = () => airConditionerWith(blue, coolSign);
export const heatingAirConditioner = () => airConditionerWith(coral, warmSign);

/** In the ceiling, seen from below: a grille between four blades. */
function cassetteWith(color: string, sign: Drawing) {
  // The blades mirror each other around 60, 60: the upper one ends at y = 37 and the lower one
  // starts at 83, both 23 from the centre. They are kept in a list because they are painted in
  // steel at rest and in ink at work.
  const blades = [box(42, 31, 36, 6, 2.5), box(42, 83, 36, 6, 2.5), box(31, 42, 6, 36, 2.5), box(83, 42, 6, 36, 2.5)];
  return [
    stream(
      spreads(60, 60),
      [stroke(color, 3, 'M60 19V6M60 101v13M19 60H6M101 60h13'), placed({ x: 104, y: 104 }, sign)],
      stroke(color, 3, 'M46 19l-3-9M74 19l3-9M46 101l-3 9M74 101l3 9M19 46l-9-3M19 74l-9 3M101 46l9-3M101 74l9 3'),
    ),
    faint(0.12, flat(ink, box(29, 31, 68, 68, 11))),
    housing(26, 26, 68, 68, 10),
    atRest(detail(steel, ...blades)),
    atWork(flat(ink, ...blades)),
    detail(tint, box(44, 44, 32, 32, 4)),
    fineLine('M49 52h22M49 60h22M49 68h22'),
    lamp(86, 86),
  ];
}
export const coolingCassette = () => cassetteWith(blue, coolSign);
export const heatingCassette = () => cassetteWith(coral, warmSign);

/** Above the ceiling, of which only the grille is seen in the room. */
const ductWith = (color: string, sign: Drawing) => [
  stroke(mist, 2.4, 'M26 8v16M94 8v16'),
  housing(12, 20, 96, 32, 6),
  stroke(shade, 1.6, 'M22 29h40M22 35h28'),
  lamp(96, 42),
  solid(steel, 'M42 52h36l6 15H36z'),
  line('M4 68h112'),
  solid(white, box(26, 64, 68, 12, 3)),
  atRest(fineLine('M33 70h54')),
  atWork(flat(ink, box(32, 67.5, 56, 5, 2))),
  remoteAt(99),
  breeze(82, color, sign),
];
/**
 * The grille ends at y = 76. The air therefore starts at 82, and the remote, 32 high and centred
 * at 99, begins at about 83.
 */
export const coolingDuct = () => ductWith(blue, coolSign);
export const heatingDuct = () => ductWith(coral, warmSign);

/** On the floor, blowing upwards. */
const consoleWith = (color: string, sign: Drawing) => [
  shadow(52),
  housing(12, 50, 96, 59, 9),
  atRest(detail(steel, box(23, 56, 74, 5, 2.5))),
  atWork(flat(ink, box(22, 55, 76, 7, 2.5))),
  display(76, 70, 19),
  lamp(26, 74),
  stroke(mist, 2.4, 'M26 92h66M26 99h66'),
  remoteAt(26),
  stream(
    drifts(0, -10),
    [stroke(color, 3, 'M28 44q0-12-8-20M60 44v-14M92 44q0-12 8-20'), placed({ x: 60, y: 18 }, sign)],
    stroke(color, 3, 'M44 42q0-15-5-26M76 42q0-15 5-26'),
  ),
];
/**
 * The builder draws its own air because breeze runs downwards only. Here the strokes go up from y
 * = 44 and drift by -10, and the remote centred at 26 ends near 42, above the housing that starts
 * at 50.
 */
export const coolingConsole = () => consoleWith(blue, coolSign);
export const heatingConsole = () => consoleWith(coral, warmSign);

/** A tall cabinet on the floor. */
const towerWith = (color: string, sign: Drawing) => [
  stream(
    spreads(60, 30),
    [stroke(color, 3, 'M32 30H12M88 30h20'), placed({ x: 98, y: 62 }, sign)],
    stroke(color, 3, 'M32 20q-9-1-16-7M32 40q-9 1-16 7M88 20q9-1 16-7M88 40q9 1 16 7'),
  ),
  shadow(30),
  housing(40, 8, 40, 101, 8),
  atRest(detail(steel, box(47, 16, 24, 28, 3))),
  atWork(flat(ink, box(47, 16, 24, 28, 3))),
  stroke(white, 2, 'M51 23h16M51 30h16M51 37h16'),
  display(49, 52, 20),
  lamp(59, 68),
  stroke(mist, 2.4, 'M50 90h18M50 97h18'),
];
/**
 * The air leaves on both sides at y = 30, the middle of the grille from 16 to 44. The same height
 * is given to spreads as its centre, so the grille and these numbers have to move together.
 */
export const coolingTower = () => towerWith(blue, coolSign);
export const heatingTower = () => towerWith(coral, warmSign);

/**
 * At scale 0.82 a unit is about 85 wide, so the upper one covers x 27 to 113 and the lower one 7
 * to 93. The upper unit's air starts at x = 101, where the lower unit does not reach. There is no
 * sign here, so the colour alone tells cooling from heating.
 */
const groupWith = (color: string) => [
  placed({ x: 70, y: 32, scale: 0.82 }, wallUnit),
  placed({ x: 50, y: 70, scale: 0.82 }, wallUnit),
  stream(
    drifts(0, 9),
    stroke(color, 3, 'M26 95q0 9-6 15M58 95q0 9 2 16M101 57q0 9 6 15'),
    stroke(color, 3, 'M42 95q0 9-2 16M74 95q0 9 6 15'),
  ),
];
export const airConditionerGroup = () => groupWith(blue);
export const heatingAirConditionerGroup = () => groupWith(coral);

/**
 * Only the blades turn, around the same centre as the ring and the hub. They are 3 shorter than
 * the ring so that they stay inside its outline: a radius of 24 gives blades of 21 and a hub of 4.
 */
const rotor = (x: number, y: number, radius: number, color: string) => [
  solid(glass, ring(x, y, radius)),
  moving(turns(x, y, 1.8), flat(color, fan(x, y, radius - 3))),
  detail(white, ring(x, y, radius / 6)),
];

/**
 * Drawn around its own origin, so degrees tilts the leaf without shifting it from x, y.
 */
const leaf = (x: number, y: number, degrees: number) =>
  placed({ x, y, degrees }, detail(green, 'M-5 4c-1-7 4-10 11-9 0 7-4 11-11 9z'), stroke(white, 1, 'M-2 2l4-4'));

export const airPurifier = () => [
  shadow(32),
  housing(36, 32, 48, 77, 13),
  detail(deepBlue, box(44, 29, 32, 6, 3)),
  flat(tint, ring(60, 54, 17)),
  atWork(flat(green, ring(60, 54, 17))),
  rotor(60, 54, 13.5, white),
  line('M36 76h48'),
  [84, 91, 98].map((y) => stroke(mist, 2.4, ...[46, 53, 60, 67, 74].map((x) => `M${x} ${y}h.1`))),
  stream(
    drifts(0, -7),
    [stroke(blue, 2.6, 'M49 23q-1-8-8-13M71 23q1-8 8-13'), leaf(95, 30, 0)],
    [stroke(blue, 2.6, 'M60 22V8'), leaf(25, 34, -80)],
  ),
];

/**
 * The coloured arcs lie 20 degrees apart. At radius 16 that is about 5.6, of which the round ends
 * of the 4 wide strokes take up 4, so a smaller gap would soon let the colours touch. The waves
 * are centred on 90 and 270 degrees, which puts them on opposite sides.
 */
export const airScanner = () => [
  shadow(34, 104),
  solid(deepBlue, 'M46 90h28l5 13H41z'),
  housing(27, 28, 66, 66, 22),
  solid(glass, ring(59, 61, 23)),
  stroke(green, 4, arc(59, 62, 16, -115, -25)),
  stroke(yellow, 4, arc(59, 62, 16, -5, 45)),
  stroke(coral, 4, arc(59, 62, 16, 65, 115)),
  stroke(white, 2.4, 'M59 63l-8-6'),
  flat(white, ring(59, 63, 3.2)),
  lamp(59, 76),
  stream(
    spreads(60, 61),
    stroke(blue, 2.6, arc(60, 61, 50, 68, 112), arc(60, 61, 50, 248, 292)),
    stroke(blue, 2.6, arc(60, 61, 57, 65, 115), arc(60, 61, 57, 245, 295)),
  ),
];

/**
 * A shaft of 10 centred on x, then a step back and up to draw the head through the tip; way
 * mirrors the horizontal steps. arrow(8, 48, 1) runs from 3 to 13, and its head goes from 9, 44
 * through 13, 48 to 9, 52.
 */
const arrow = (x: number, y: number, way: 1 | -1) =>
  `M${x - 5 * way} ${y}h${10 * way}m${-4 * way}-4l${4 * way} 4 ${-4 * way} 4`;

/**
 * The two ducts run the whole width from 15 to 105 and the housing painted over them hides the
 * part from 25 to 95. Each duct is 16 high, so the arrows at y = 48 and 74 lie on the middle lines
 * of the ducts at 40 and 66, the upper pair pointing right and the lower pair left.
 */
export const ventilation = () => [
  shadow(38, 102),
  [40, 66].map((y) => [solid(steel, box(15, y, 90, 16, 2)), fineLine(`M20 ${y}v16M100 ${y}v16`)]),
  housing(25, 24, 70, 72, 8),
  rotor(59, 57, 24, tint),
  faint(0.6, stroke(white, 1.2, ring(59, 57, 14))),
  lamp(34, 88),
  stroke(shade, 1.6, 'M70 88h15'),
  atWork(
    moving(drifts(5, 0), stroke(blue, 2.2, arrow(8, 48, 1), arrow(112, 48, 1))),
    moving(drifts(-5, 0), stroke(coral, 2.2, arrow(8, 74, -1), arrow(112, 74, -1))),
  ),
];

/**
 * The pipes keep their coral and blue in both versions; color reaches just the rising waves. The
 * rings over the rotor are painted after it and stand still like a guard. Right of the divider at
 * x = 74 only 24 remain up to the housing's edge, so the sign is shrunk to 0.8, which makes the
 * flake's radius 5.2.
 */
const heatPumpWith = (color: string, sign: Drawing) => [
  feet(24, 86, 103),
  tube(coral, 2.5, 'M100 76h6a5 5 0 0 1 5 5v23'),
  tube(blue, 2.5, 'M96 88h4a4 4 0 0 1 4 4v12'),
  housing(9, 36, 89, 67, 7),
  rotor(42, 69.5, 26, tint),
  faint(0.6, stroke(white, 1.2, ring(42, 69.5, 11), ring(42, 69.5, 19))),
  line('M74 36v67'),
  display(78, 44, 16, 7),
  placed({ x: 85.5, y: 65, scale: 0.8 }, sign),
  stroke(shade, 1.6, 'M80 83h11M80 88h11M80 93h11'),
  stream(
    drifts(0, -7),
    stroke(color, 2.6, 'M32 28c-4-4 4-7 0-12M72 28c-4-4 4-7 0-12'),
    stroke(color, 2.6, 'M52 28c-4-4 4-7 0-12'),
  ),
];
export const heatPump = () => heatPumpWith(coral, warmSign);
export const coolingHeatPump = () => heatPumpWith(blue, coolSign);
