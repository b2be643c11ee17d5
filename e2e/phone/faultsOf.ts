import { aim } from './native/aim';
import { measureText } from './native/measureText';
import type { Painted } from './native/paint';
import { isField, isScroll, isText, isWindow, nameOf, textOf, type View } from './native/ViewTree';
import type { NativeViews } from './native/NativeViews';

/** Longer words don't fit everywhere, and what has a point in it is no word. */
const isUsual = (word: string) => word.length <= 15 && !word.includes('.');

/** The places of a control that have to answer, as shares of its size. */
const places = [0.15, 0.5, 0.85].flatMap((x) => [0.15, 0.5, 0.85].map((y) => ({ x, y })));

/** Covers against hasty presses go away by themselves. */
const isCover = ({ props }: View) => !!props.onClick && props.accessible === false;
const isControl = (view: View) => isField(view) || (!!view.props.onClick && !isCover(view));

function lacksRoom({ view, box }: Painted) {
  const text = textOf(view).trim();
  const need = measureText(view, box.width);
  const isBroken = need.width > box.width + 1 && text.split(/[ -]/).every(isUsual);
  return text !== '' && (isBroken || box.width < 1 || need.height > box.height + 1);
}

/** Says which texts of the page lack room, and which of its controls are cut off, covered or out of reach. */
export function faultsOf(views: NativeViews) {
  const windowOf = (view: View) => views.lineOf(view).find(isWindow)?.tag;

  function faultOf(painted: Painted) {
    const { view } = painted;
    if (isText(view) && lacksRoom(painted)) return 'has no room';
    if (!isControl(view)) return undefined;
    // What is larger than the area that scrolls around it is seen bit by bit.
    const areas = [view, ...views.lineOf(view).filter(isScroll)].flatMap((each) => views.find(each)?.box ?? []);
    const seen = views.reveal(view)?.seen;
    const isCutOff = (size: 'width' | 'height') => seen && seen[size] < Math.min(...areas.map((box) => box[size])) - 2;
    if (isCutOff('width') || isCutOff('height')) return 'is cut off';
    // What lies in other windows is there for a while only.
    const isLeftOut = (other: View) => isCover(other) || windowOf(other) !== windowOf(view);
    return places.map((place) => aim(views, view, place, isLeftOut).obstacle).find(Boolean);
  }

  const painted = views.painted();
  return painted.slice(painted.findLastIndex(({ view }) => view.name === 'RNSScreen') + 1).flatMap((each) => {
    const fault = faultOf(each);
    return fault ? `"${nameOf(each.view)}" ${fault}` : [];
  });
}
