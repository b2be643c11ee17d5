import { aim } from './native/aim';
import { measureText } from './native/measureText';
import { common, type Painted } from './native/paint';
import { isClear, isField, isPage, isText, isWindow, nameOf, textOf, type Frame, type View } from './native/ViewTree';
import type { NativeViews } from './native/NativeViews';

type Revealed = NonNullable<ReturnType<NativeViews['reveal']>>;

const FINGER = 44;
/** So much of a line may be covered: there are no letters. */
const EDGE = 4;
/** The places of a control that have to answer, as shares of its size. */
const places = [0.15, 0.5, 0.85].flatMap((x) => [0.15, 0.5, 0.85].map((y) => ({ x, y })));

/** Longer words don't fit everywhere, and what has a point in it is no word. */
const isUsual = (word: string) => !/\p{L}{16}|\S\.\S/u.test(word);

/** Covers against hasty presses go away by themselves. */
const isCover = ({ props }: View) => !!props.onClick && props.accessible === false;

function isControl(view: View) {
  const { accessible, onClick, onStartShouldSetResponder, onTouchStart } = view.props;
  return isField(view) || (accessible === true && !!(onClick ?? onStartShouldSetResponder ?? onTouchStart));
}

/** Whether nothing below it can be read. */
const hides = ({ name, props }: View) => name.includes('Image') || Number(props.backgroundColor) >>> 24 > 200;

const isInside = (inner: Frame, outer: Frame) =>
  inner.x >= outer.x &&
  inner.y >= outer.y &&
  inner.x + inner.width <= outer.x + outer.width &&
  inner.y + inner.height <= outer.y + outer.height;

/** Where the letters of a text are: its box may be wider. */
function lettersOf({ view, seen }: Painted): Frame {
  const width = Math.min(seen.width, measureText(view, seen.width).width);
  const share = { center: 0.5, right: 1 }[view.props.textAlign ?? ''] ?? 0;
  return { ...seen, x: seen.x + share * (seen.width - width), width };
}

/** What is larger than an area that scrolls around it is seen bit by bit, but a finger has to fit in. */
const isCutOff = ({ seen, room }: Revealed, need: { width: number; height: number }) =>
  (['width', 'height'] as const).some((size) => seen[size] < Math.min(need[size], Math.max(room[size], FINGER)) - 2);

/** Says which texts of the page can't be read, and which of its controls are cut off, covered or out of reach. */
export function faultsOf(views: NativeViews) {
  const isUnseen = (view: View) => views.lineOf(view).some(isClear);
  const windowOf = (view: View) => views.lineOf(view).find(isWindow)?.tag;
  /** What lies in other windows is there for a while only. */
  const isElsewhere = (other: View, view: View) => windowOf(other) !== windowOf(view);

  function textFault(revealed: Revealed) {
    const { view, box } = revealed;
    const { width, height, broken } = measureText(view, box.width);
    const word = broken.find(isUsual);
    if (word) return `has no room for "${word.trim()}"`;
    if (isCutOff(revealed, { width: Math.min(width, box.width), height })) return 'is cut off';

    const letters = lettersOf(revealed);
    const isOver = (area: Frame) => {
      const shared = common(letters, area);
      return shared.width > EDGE && shared.height > EDGE;
    };
    const painted = views.painted();
    const above = painted.slice(painted.findIndex((each) => each.view.tag === view.tag) + 1).find((other) => {
      if (!isOver(other.seen) || isElsewhere(other.view, view) || isUnseen(other.view)) return false;
      // A text that changes its look lies twice in one place.
      const isOther = isText(other.view) && !['', textOf(view)].includes(textOf(other.view));
      return hides(other.view) || (isOther && isOver(lettersOf(other)));
    });
    return above && `is hidden by "${nameOf(above.view)}"`;
  }

  /** A card may have buttons of its own on it. */
  function isOnCard(other: View, card: Frame) {
    const box = views.find(other)?.box;
    return !!box && isInside(box, card) && box.width * box.height < (card.width * card.height) / 2;
  }

  function controlFault(revealed: Revealed) {
    const { view, box } = revealed;
    if (isCutOff(revealed, box)) return 'is cut off';
    const isLeftOut = (other: View) => isCover(other) || isElsewhere(other, view) || isOnCard(other, box);
    return places.map((place) => aim(views, view, place, isLeftOut).obstacle).find(Boolean);
  }

  function faultOf(view: View) {
    const isReadable = isText(view) && textOf(view).trim() !== '' && !isUnseen(view);
    if (!isReadable && !isControl(view)) return undefined;
    const revealed = views.reveal(view);
    if (!revealed) return 'is out of reach';
    return (isReadable && textFault(revealed)) || (isControl(view) && controlFault(revealed));
  }

  const painted = views.painted();
  return painted.slice(painted.findLastIndex(({ view }) => isPage(view)) + 1).flatMap(({ view }) => {
    const fault = faultOf(view);
    return fault ? `"${nameOf(view)}" ${fault}` : [];
  });
}
