import Yoga, {
  Align,
  Direction,
  Display,
  Edge,
  Errata,
  FlexDirection,
  Gutter,
  Justify,
  MeasureMode,
  Overflow,
  PositionType,
  Wrap,
  type Node,
} from 'yoga-layout';
import { measureText } from './measureText';
import { isField, isText, isWindow, WINDOW, within, type Frame, type Props, type View } from './ViewTree';

/** React Native keeps old errors of Yoga, except below a `LayoutConformance` with the mode "strict". */
const [compatible, strict] = [Errata.All, Errata.None].map((errata) => {
  const config = Yoga.Config.create();
  config.setErrata(errata);
  config.setPointScaleFactor(WINDOW.scale);
  return config;
});

const capital = (word: string) => word.charAt(0).toUpperCase() + word.slice(1);

/** Properties whose values are words, with Yoga's numbers for these. */
const words: Record<string, object | undefined> = {
  flexDirection: FlexDirection,
  justifyContent: Justify,
  alignContent: Align,
  alignItems: Align,
  alignSelf: Align,
  flexWrap: Wrap,
  overflow: Overflow,
  display: Display,
  position: PositionType,
};
const numbers = 'flex flexGrow flexShrink flexBasis aspectRatio width height minWidth minHeight maxWidth maxHeight';

/** Yoga's method for each property of a style, with the edge or gap that it takes before the value. */
const setters: Record<string, [method: string, place?: number] | undefined> = {};
for (const name of [...Object.keys(words), ...numbers.split(' ')]) setters[name] = [`set${capital(name)}`];
for (const side of ['', 'Left', 'Top', 'Right', 'Bottom', 'Start', 'End', 'Horizontal', 'Vertical'] as const) {
  const edge = Edge[side || 'All'];
  setters[`margin${side}`] = ['setMargin', edge];
  setters[`padding${side}`] = ['setPadding', edge];
  setters[`border${side}Width`] = ['setBorder', edge];
  setters[side.toLowerCase() || 'inset'] = ['setPosition', edge];
}
Object.assign(setters, {
  position: ['setPositionType'],
  gap: ['setGap', Gutter.All],
  rowGap: ['setGap', Gutter.Row],
  columnGap: ['setGap', Gutter.Column],
});

function applyStyle(node: Node, props: Props) {
  for (const [name, value] of Object.entries(props)) {
    const [method, ...place] = setters[name] ?? [];
    // Some views have a `top` of another kind, which is true or false.
    if (!method || value == null || typeof value === 'boolean') continue;
    const numberOf = words[name];
    const set =
      numberOf && typeof value === 'string' ? Reflect.get(numberOf, value.split('-').map(capital).join('')) : value;
    if (set !== undefined) Reflect.apply(Reflect.get(node, method), node, [...place, set]);
  }
}

const hasText = (view: View) => isText(view) || isField(view);
/** React replaces a view when anything in it changes. Until then its node is kept. */
export type Nodes = Map<View, Node>;

function nodeOf(view: View, nodes: Nodes, outer = compatible): Node {
  const known = nodes.get(view);
  if (known) return known;
  const config = view.name === 'LayoutConformance' && view.props.mode === 'strict' ? strict : outer;
  const node = Yoga.Node.create(config);
  applyStyle(node, view.props);
  if (isWindow(view)) applyStyle(node, { position: 'absolute', left: 0, top: 0, ...WINDOW });
  if (hasText(view))
    node.setMeasureFunc((width, widthMode, height, heightMode) => {
      const size = measureText(view, widthMode === MeasureMode.Undefined ? Infinity : width);
      return {
        width: widthMode === MeasureMode.Undefined ? size.width : Math.min(size.width, width),
        height: heightMode === MeasureMode.Undefined ? size.height : Math.min(size.height, height),
      };
    });
  else if (!view.name.startsWith('RNSVG'))
    view.children.forEach((child, index) => node.insertChild(nodeOf(child, nodes, config), index));
  nodes.set(view, node);
  return node;
}

/** Lays out the views of a phone by the engine that phones use. Returns the frame of each in its parent, by tag. */
export function layOut(views: View[], nodes: Nodes) {
  const present = new Set(views.flatMap(within));
  for (const [view, node] of nodes) {
    if (present.has(view)) continue;
    node.free();
    nodes.delete(view);
  }
  const window = Yoga.Node.create(compatible);
  views.forEach((view, index) => window.insertChild(nodeOf(view, nodes), index));
  window.calculateLayout(WINDOW.width, WINDOW.height, Direction.LTR);
  window.free();
  return new Map(
    Array.from(nodes, ([{ tag }, node]): [number, Frame] => {
      const { left: x, top: y, width, height } = node.getComputedLayout();
      return [tag, { x, y, width, height }];
    }),
  );
}
