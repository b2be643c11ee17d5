/*
 * Lays out small view trees made by hand and expects faultsOf to report exactly the texts and
 * controls in them that are cut off, covered or short of room. A row of the table holds the end of
 * a test's name, the views, the expected sentences and, where it matters, the platform. A run puts
 * the row's views into a page 844 high, with an engine of its own.
 */
import { expect, test } from 'vitest';
import type { Platform } from './bundles';
import { faultsOf } from './faultsOf';
import { Engine } from './native/Engine';
import { NativeViews } from './native/NativeViews';
import type { Props, View } from './native/ViewTree';

/**
 * Counted up across all rows and not reset: faultsOf finds a view among the painted ones by its
 * tag, so no two may share one.
 */
let tag = 0;
const view = (props: Props, children: View[] = [], name = 'RCTView'): View => ({
  tag: ++tag,
  name,
  props,
  handle: undefined,
  children,
});
const text = (words: string, props: Props = {}) =>
  view({ fontSize: 16, ...props }, [view({ text: words }, [], 'RCTRawText')], 'RCTText');
/**
 * It takes both accessible and onClick for faultsOf to check a view as a control. Rows below count
 * on the height of 48: with a marginTop of -48, "More" covers the lowest third of a card that is
 * 144 high.
 */
const button = (testID: string, props: Props = {}) =>
  view({ testID, accessible: true, onClick: true, height: 48, ...props });
/** An area with so much in it that it scrolls. */
const scrolling = (props: Props, ...children: View[]) =>
  view({ overflow: 'scroll', ...props }, [view({ flexDirection: props.flexDirection }, children)], 'RCTScrollView');

/**
 * The top byte is the alpha, here 255. faultsOf takes a background to hide what is below it from
 * above 200.
 */
const white = { backgroundColor: 0xffffffff };
/**
 * Absolute, so that it lies over the first view without moving it. It has no colour, so it blocks
 * presses but doesn't hide a text unless `white` is added.
 */
const cover = { position: 'absolute', left: 0, top: 0, width: 390, height: 48 };
const twoLines = 'It starts as soon as the door is closed, and ends at half past nine.';

/**
 * In the second row the button reaches from 820 to 868 on a page of 844. Only 24 of its 48 are
 * seen, and at least 42 are needed.
 */
const pages: [page: string, views: View[], faults: string[], platform?: Platform][] = [
  ['that lies well', [text(twoLines), button('Start')], []],
  ['longer than the screen', [view({ height: 820 }), button('Start')], ['"Start" is cut off']],
  ['that scrolls', [scrolling({ height: 800 }, view({ height: 820 }), button('Start'))], []],
  ['that scrolls in a slit', [scrolling({ height: 9 }, button('Start'))], ['"Start" is cut off']],
  [
    'with a row that is lower than its cards',
    [scrolling({ flexDirection: 'row', height: 40 }, button('Start', { width: 500, height: 90 }))],
    ['"Start" is cut off'],
  ],
  ['with too low a card', [view({ height: 20, overflow: 'hidden' }, [text(twoLines)])], [`"${twoLines}" is cut off`]],
  ['with too low a text', [text(twoLines, { height: 20 })], [`"${twoLines}" is cut off`]],
  [
    'with too narrow a text',
    [text('Set the program.', { width: 40 })],
    ['"Set the program." has no room for "program."'],
  ],
  [
    'with texts over each other',
    [text('Washing'), text('Drying', { marginTop: -16 })],
    ['"Washing" is hidden by "Drying"'],
  ],
  ['with rows that overlap', [button('Start'), button('Stop', { marginTop: -16 })], ['"Start" lies under "Stop"']],
  [
    'with a card that has a button',
    [button('Wine', { height: 144 }), button('More', { marginTop: -48, width: 200 })],
    [],
  ],
  [
    'with something over a button',
    [button('Start'), view({ ...cover, testID: 'Note' })],
    ['"Start" lies under "Note"'],
  ],
  [
    'with something over a text',
    [text('Washing'), view({ ...cover, ...white, testID: 'Note', pointerEvents: 'none' })],
    ['"Washing" is hidden by "Note"'],
  ],
  [
    'with something transparent over a button, on Android',
    [button('Start'), view({ ...cover, testID: 'Note', opacity: 0 })],
    ['"Start" lies under "Note"'],
    'android',
  ],
  ['with something transparent over a button, on an iPhone', [button('Start'), view({ ...cover, opacity: 0 })], []],
];

// The lists are compared as a whole, so a row without faults also fails on a false alarm.
test.each(pages)('on a page %s', (_, children, faults, platform = 'ios') => {
  const views = new NativeViews(new Engine(), platform);
  views.globals.nativeFabricUIManager.completeRoot(1, [view({ height: 844 }, children)]);
  expect(faultsOf(views)).toEqual(faults);
});
