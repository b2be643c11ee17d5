/*
 * Composes the appliance pictures on a canvas of 60 points from shared outlines and small details.
 * `ofBrands` builds the laundry machines and dishwashers once per brand, stacking the housing, the
 * panel, a round door where there is one, and the contents; the other pictures are written out row
 * by row. Layers are painted in the order of their list, so a white body has to precede its
 * details, and Tresk's solid areas have to precede the white shapes on top of them.
 */
import { area, body, iconFamily, lines } from '../iconRows.ts';
import { arc, box, flake, ring } from '../shapes.ts';

const white = '#FFF';
const dark = '#313131';
/**
 * Lets the caller's `color` replace the dark of the branded pictures; a missing or empty one gives
 * `dark`. Pictures made with `front`, `details` and `marks` have fixed colours and ignore it.
 */
const ink = { from: 'color', or: dark } as const;

/** White appliances with a dark outline, seen from the front. */
const front = (...shapes: string[]) => body(white, dark, ...shapes);
const details = (...shapes: string[]) => lines(dark, ...shapes);
const marks = (...shapes: string[]) => area(dark, ...shapes);

/**
 * Spans x 15 to 45 and y 4 to 56. Lines such as 'M15 37h30' in the fridge run from side to side,
 * so they must change along with it.
 */
const cabinet = box(15, 4, 30, 52, 3);
/**
 * Spans x 8 to 52 and y 5 to 55; the panels' dividing line 'M8 16.5h44' relies on these sides.
 */
const housing = box(8, 5, 44, 50, 3);
/**
 * Retraces the top of `housing` with the same corner radius of 3 and closes at y 16.5, where the
 * other brands draw their dividing line. Tresk fills it as a solid panel.
 */
const upperEdge = 'M11 5h38a3 3 0 0 1 3 3v8.5H8V8a3 3 0 0 1 3-3z';

/** The differences between the brands: the controls, and the frame of a round door. */
const brands = {
  Mordan: {
    panel: [lines(ink, 'M8 16.5h44M21 5v11.5M27 10.75h9'), lines(ink, ring(45, 10.75, 2.5))],
    door: [lines(ink, ring(30, 35.75, 13.5), ring(30, 35.75, 10))],
  },
  Pelva: {
    panel: [lines(ink, 'M8 16.5h44M13 10.75h7M40 10.75h7'), lines(ink, ring(30, 10.75, 3))],
    door: [{ ...lines(ink, ring(30, 35.75, 12)), lineWidth: 4 }],
  },
  Tresk: {
    panel: [area(ink, upperEdge), area(white, box(23, 8.5, 14, 4.5, 1), ring(45, 10.75, 1.5))],
    door: [area(ink, ring(30, 35.75, 14)), area(white, ring(30, 35.75, 10))],
  },
};

/**
 * Runs from x 21.5 to 38.5, inside the door's opening of radius 10 around x 30. Pelva's opening is
 * as wide: its ring of radius 12 has a line width of 4, which reaches 2 inwards.
 */
const water = 'M21.5 37.25c2.1-1.7 4.25-1.7 6.4 0s4.25 1.7 6.4 0 2.9-1.6 4.2-1.2';
const warmth = (top: number, height: number) =>
  [25.5, 30, 34.5].map((x) => `M${x} ${top}q-1.75 ${height / 4} 0 ${height / 2}t0 ${height / 2}`).join('');

/** The same appliance of the three brands. */
const ofBrands = <Kind extends string>(kind: Kind, isRound: boolean, ...inside: string[]) =>
  Object.fromEntries(
    Object.entries(brands).map(([brand, { panel, door }]) => [
      `${brand}${kind}`,
      [body(white, ink, housing), ...panel, ...(isRound ? door : []), lines(ink, ...inside)],
    ]),
  ) as Record<`${keyof typeof brands}${Kind}`, ReturnType<typeof lines>[]>;

/**
 * Taken out because this picture is listed under another spelling, with a capital W in
 * 'DishWasher'; the other two brands keep the generated names.
 */
const { MordanDishwasherIcon, ...dishwashers } = ofBrands('DishwasherIcon', false, 'M20 22.5h20M8 49h44');

/**
 * The picker of appliance pictures refers to these keys as exports, so renaming one affects it
 * too. In the dryers, `warmth(30.25, 11)` makes three wavy lines, the first being 'M25.5
 * 30.25q-1.75 2.75 0 5.5t0 5.5'.
 */
export const appliancePictures = iconFamily(
  { size: 60 },
  {
    ...ofBrands('WashingMachineIcon', true, water),
    ...ofBrands('WasherDryerIcon', true, 'M22 39.25c2-1.6 4-1.6 6 0s4 1.6 6 0 2.8-1.5 4-1.1', warmth(28.5, 7)),
    ...ofBrands('DryerIcon', true, warmth(30.25, 11)),
    ...dishwashers,
    MordanDishWasherIcon: MordanDishwasherIcon,

    OvenIcon: [
      front(box(7, 7, 46, 46, 3)),
      details('M7 18h46M16 24h28', ring(14.5, 12.5, 2), ring(45.5, 12.5, 2), box(14, 29, 32, 17, 2)),
      marks(box(23, 10.25, 14, 4.5, 1)),
    ],
    MicrowaveIcon: [
      front(box(4, 13, 52, 33, 3)),
      details(box(9, 18, 30, 23, 2), 'M44 13v33M48 20h4M48 25h4M12 46v2.5M48 46v2.5', ring(50, 38, 2.25)),
    ],
    HobIcon: [
      front(box(6, 6, 48, 48, 3)),
      ...[19, 41].flatMap((x) => [19, 41].map((y) => details(ring(x, y, 7), flake(x, y, 2.5, 2)))),
    ],
    HoodIcon: [front(box(22, 5, 16, 25, 1), 'M22 30h16l14 12H8z', box(6, 42, 48, 9, 2)), details('M25 46.5h10')],
    FridgeIcon: [body(white, '#020303', cabinet), lines('#020303', 'M15 37h30M20.5 22v9M20.5 42v6')],
    FreezerIcon: [front(cabinet), details('M20.5 11v8M15 49.5h30', flake(38, 12.5, 3.25))],
    WineCellarIcon: [
      front(cabinet),
      details(
        box(19.5, 9, 21, 39.5, 1.5),
        'M19.5 22h21M19.5 35h21',
        ...[18.25, 31.25, 44.5].flatMap((y) => [25, 35].map((x) => ring(x, y, 2.5))),
      ),
    ],
    WaterHeaterIcon: [
      front(box(15, 4, 30, 45, 11)),
      details('M24 49v6M36 49v6M23 38h14', ring(30, 19, 4.5), 'M30 19l2-2'),
    ],
    RobotIcon: [
      front('M5 38.5C5 29 15 22 30 22s25 7 25 16.5V42a3 3 0 0 1-3 3H8a3 3 0 0 1-3-3z'),
      details('M5 38h50M14 45v2.5M46 45v2.5', ring(30, 30.25, 3.5)),
    ],
    AirScannerIcon: [
      front(box(14, 14, 32, 36, 7)),
      details(
        'M21.5 28c2.8-2.4 5.7-2.4 8.5 0s5.7 2.4 8.5 0M21.5 36c2.8-2.4 5.7-2.4 8.5 0s5.7 2.4 8.5 0',
        arc(30, 24, 17, -40, 40),
      ),
    ],
    AirPurifierIcon: [
      front(box(15, 5, 30, 48, 7)),
      details('M21 33h18M21 38h18M21 43h18M21 53v2.5M39 53v2.5', ring(30, 18, 6), ring(30, 18, 2)),
    ],
    AirConditionerIcon: [
      front(box(3, 13, 54, 19, 4)),
      details('M9 26.5h42M41 19h9', 'M18 38c0 4-3 4.5-3 9M30 38v9M42 38c0 4 3 4.5 3 9'),
    ],
    BlenderIcon: [
      front('M18 10h24l-3.5 27h-17z', 'M21.5 37h17l3.5 17H18z'),
      details('M16 10h28M26 5.5h8M30 5.5V10M41.3 15.5h6a2 2 0 0 1 2 2V25a2 2 0 0 1-2 2h-7.5M24 28h12', ring(30, 46, 3)),
    ],
    ToasterIcon: [
      front('M17 22v-6a4 4 0 0 1 4-4h18a4 4 0 0 1 4 4v6z', box(8, 22, 42, 27, 5)),
      details('M14 27h30M50 35h4M54 31v8M15 49v3M43 49v3', ring(29, 39, 3)),
    ],
    InverterIcon: [
      front(box(11, 7, 38, 42, 4)),
      details(box(18, 13, 24, 10, 1.5), 'M31.5 28l-5 7.5h7l-5 7.5M22 49v5M38 49v5'),
    ],
    WaterHeaterKz8Icon: [
      body({ from: 'color', orAbsent: white }, dark, box(16, 7, 28, 43, 11)),
      body({ from: 'color', orAbsent: white }, dark, 'M13 50.5q17 3.5 34 0v2.5q-17 4-34 0z'),
      { ...area({ from: 'color', orAbsent: dark }, box(18, 55, 5, 2, 1), box(37, 55, 5, 2, 1)) },
      details('M27 7V4h6v3M30 20v16'),
    ],
    DWTIconTreskSvg: {
      viewBox: true,
      sizing: 'square',
      takes: ['width'],
      layers: [
        front('M18 5h24a2 2 0 0 1 2 2v45l-3 3H19l-3-3V7a2 2 0 0 1 2-2z'),
        marks('M24.5 5h11v50h-11z'),
        area(white, box(27.5, 43, 5, 6, 1)),
      ],
    },
  },
);
