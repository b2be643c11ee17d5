/*
 * Draws an open refrigerator, body on the left and door on the right, from a table with the frame,
 * background and contents of each compartment. Every compartment is drawn in the same way, and
 * only its rim depends on whether it's the one to highlight.
 */
import type { Drawing } from '@/media/appliances/model/Drawing';
import { feet, housing } from '@/media/appliances/model/fittings';
import { blue, cream, deepBlue, pale, water, white } from '@/media/appliances/model/palette';
import { faint, fineLine, flat, placed, stroke } from '@/media/appliances/model/pen';
import { box } from '@/media/icons/model/shapes';
import type { FridgePlace } from '@/services/model/records/foodRecords';
import { groceries } from '../../../refrigerators/dashboard/model/openCabinet';

const { milk, jar, cheese, apple, cabbage } = groceries;

type Frame = readonly [x: number, y: number, width: number, height: number];

/**
 * A shelf's contents stand on the lower edge of its frame: the top one starts at 9 and is 19 high,
 * so its food is placed at 28.
 */
const inside = (y: number, height: number): Frame => [17, y, 58, height];
const standing = (y: number, ...things: Drawing[]) =>
  things.map((thing, index) => placed({ x: 29 + index * 17, y }, thing));
const handle = (y: number) => stroke(deepBlue, 1.8, `M40 ${y}h12`);
const rack = (y: number, ...things: Drawing[]) => [
  things.map((thing, index) => placed({ x: 91 + index * 9, y }, thing)),
  fineLine(`M86 ${y}h19M86 ${y - 4}h19`),
];

/**
 * Typed by `FridgePlace`, so a new place doesn't compile until it has a drawing here.
 */
const parts: Record<FridgePlace, readonly [Frame, ground: string, Drawing]> = {
  TOP_SHELF: [inside(9, 19), cream, standing(28, jar, cheese, jar)],
  MIDDLE_SHELF: [inside(30, 19), cream, standing(49, milk, jar, milk)],
  LOWEST_SHELF: [inside(51, 19), cream, standing(70, cheese, jar)],
  DRAWER: [inside(72, 18), pale, [standing(89, cabbage, apple, cabbage), handle(76)]],
  TAR_NIX: [inside(92, 13), water, handle(97)],
  DOOR: [[86, 9, 19, 96], cream, [rack(34, jar, jar), rack(66, milk, jar), rack(100, milk, milk)]],
};

/** A drawing of an open fridge with one highlighted compartment. */
export const openFridge = (lit: string | undefined): Drawing => [
  feet(22, 70, 110),
  housing(12, 4, 68, 106, 6),
  housing(82, 4, 27, 106, 5),
  Object.entries(parts).map(([place, [frame, ground, contents]]) => {
    const outline = box(...frame, 2.5);
    // The white layer fades the compartments that aren't lit. It has to come after the contents to
    // cover them. If `lit` is undefined or unknown, all of them are faded.
    const rim = place === lit ? stroke(blue, 2.6, outline) : [faint(0.66, flat(white, outline)), fineLine(outline)];
    return [flat(ground, outline), contents, rim];
  }),
];
