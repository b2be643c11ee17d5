/*
 * Plays the native side of React's renderer: it keeps the trees of views that React commits, and
 * answers where each view is on the screen. React builds views with the functions in `globals` and
 * hands over finished trees by `completeRoot`, which records parents, checks new views and drops
 * the cached layout. `painted` computes the layout and the picture again when somebody asks, and
 * `find`, `reveal` and the layout events go through it. Events return to React through the handler
 * that it has registered.
 */
import type { Platform } from '../bundles';
import type { Engine } from './Engine';
import { layOut, type Nodes } from './layOut';
import { lenient } from './lenient';
import { paint, type Painted } from './paint';
import { INSETS, isOverlay, isScroll, WINDOW, within, type Frame, type Point, type Props, type View } from './ViewTree';

/** Those that also keep the window's corners clear: an iPad has the system's buttons there. */
export const INSETS_OF_CORNERS = { ...INSETS, top: 66 };

const isGestureRoot = ({ name }: View) => name === 'RNGestureHandlerRootView';

/**
 * The new props are laid over the old ones, so a property that's missing in them keeps its value.
 */
const withProps = (view: View, props: Props): View => ({ ...view, props: { ...view.props, ...props } });

/** The native views, as React's renderer creates and updates them. */
export class NativeViews {
  private readonly engine: Engine;
  private readonly platform: Platform;
  /**
   * By tag, since React copies a view to change it. A key with the value undefined is a root, and
   * a missing key is a view that hasn't been mounted yet.
   */
  private readonly parents = new Map<number, View | undefined>();
  /** The views of each window, by the tag of its root. */
  private readonly windows = new Map<number, View[]>();
  private readonly nodes: Nodes = new Map();
  /** Both are missing after a change, until somebody looks. */
  private frames?: Map<number, Frame>;
  private picture?: Painted[];
  private readonly scrolled = new Map<number, Point>();
  /** The frames that the app knows of. */
  private readonly told = new Map<number, string>();
  private dispatch?: (handle: unknown, type: string, event: object) => void;

  readonly globals = {
    __nativeComponentRegistry__hasComponent: () => true,
    nativeFabricUIManager: lenient({
      createNode: (tag: number, name: string, _root: number, props: Props | null, handle: unknown): View => ({
        tag,
        name,
        props: props ?? {},
        handle,
        children: [],
      }),
      // The copy needs an array of its own, since `appendChild` pushes into it and would otherwise
      // change the old view, too.
      cloneNodeWithNewChildren: (view: View) => ({ ...view, children: [] }),
      cloneNodeWithNewProps: withProps,
      cloneNodeWithNewChildrenAndProps: (view: View, props: Props) => ({ ...withProps(view, props), children: [] }),
      createChildSet: () => [],
      appendChild: (parent: View, child: View) => parent.children.push(child),
      appendChildToSet: (set: View[], child: View) => set.push(child),
      completeRoot: (tag: number, views: View[]) => {
        this.windows.set(tag, views);
        this.mount(views);
        this.frames = this.picture = undefined;
        // Waits for a separate task, so that React has finished its commit when the app's
        // `onLayout` handlers run.
        this.engine.later(() => this.tellFrames());
      },
      registerEventHandler: (dispatch: NativeViews['dispatch']) => (this.dispatch = dispatch),
      unstable_DefaultEventPriority: 0,
      unstable_DiscreteEventPriority: 1,
      unstable_ContinuousEventPriority: 2,
      unstable_IdleEventPriority: 3,
      unstable_getCurrentEventPriority: () => 0,
    }),
  };

  constructor(engine: Engine, platform: Platform) {
    this.engine = engine;
    this.platform = platform;
  }

  all = () => this.roots().flatMap(within);

  parentOf = ({ tag }: View) => this.parents.get(tag);

  /** The view and all around it. */
  lineOf(view: View): View[] {
    const parent = this.parentOf(view);
    return parent ? [view, ...this.lineOf(parent)] : [view];
  }

  tell({ handle, tag }: View, type: string, event: object) {
    this.dispatch?.(handle, type, { target: tag, ...event });
  }

  /** All views that aren't hidden, from below. */
  painted() {
    this.frames ??= layOut(this.roots(), this.nodes);
    return (this.picture ??= paint(this.roots(), this.frames, this.scrolled, this.platform));
  }

  /**
   * Compares tags, so an outdated copy of a view still leads to the current one. Hidden views
   * aren't found.
   */
  find = ({ tag }: View) => this.painted().find(({ view }) => view.tag === tag);

  /**
   * Scrolls until the view is in the middle, or as near as it gets. Returns where that is, and the room of the areas that
   * had to scroll for it.
   */
  reveal(view: View) {
    const room = { width: Infinity, height: Infinity };
    // Goes from the innermost area outwards. Each pass looks everything up anew, because the
    // scroll before it may have moved the view.
    for (const around of this.lineOf(view).filter(isScroll)) {
      const port = this.find(around);
      const content = this.find(port?.view.children.at(-1) ?? around);
      const goal = this.find(view);
      if (!port || !content || !goal) return undefined;
      const along = (start: 'x' | 'y', size: 'width' | 'height') => {
        const most = content.box[size] - port.box[size];
        if (most > 0) room[size] = Math.min(room[size], port.box[size]);
        // With a port 800 high, content 2000 high and a view 100 high that starts at 1000 in it,
        // the wish is 1000 + (100 - 800) / 2 = 650. A view at 1900 would wish for 1550 but gets
        // the most, 1200, and one at 100 gets 0 instead of -250.
        const wish = goal.box[start] - content.box[start] + (goal.box[size] - port.box[size]) / 2;
        return Math.max(0, Math.min(wish, most));
      };
      this.scroll(port, content.box, { x: along('x', 'width'), y: along('y', 'height') });
    }
    const found = this.find(view);
    return found && { ...found, room };
  }

  private scroll({ view, box: { width, height } }: Painted, contentSize: Frame, contentOffset: Point) {
    const { x, y } = this.scrolled.get(view.tag) ?? { x: 0, y: 0 };
    if (x === contentOffset.x && y === contentOffset.y) return;
    this.scrolled.set(view.tag, contentOffset);
    // The frames stay valid, since each is relative to its parent and scrolling changes no layout.
    this.picture = undefined;
    const contentInset = { top: 0, right: 0, bottom: 0, left: 0 };
    const layoutMeasurement = { width, height };
    this.tell(view, 'topScroll', { contentOffset, contentSize, layoutMeasurement, contentInset, zoomScale: 1 });
  }

  private roots = () => [...this.windows.values()].flat();

  private tellFrames() {
    for (const { view } of this.painted()) {
      const layout = this.frames?.get(view.tag);
      const news = JSON.stringify(layout);
      if (!view.props.onLayout || this.told.get(view.tag) === news) continue;
      this.told.set(view.tag, news);
      this.tell(view, 'topLayout', { layout });
    }
  }

  private mount(views: View[], parent?: View) {
    for (const view of views) {
      // Has to be read before the next line sets the parent. `welcome` then needs that parent to
      // walk up the tree.
      const isNew = !this.parents.has(view.tag);
      this.parents.set(view.tag, parent);
      if (isNew) this.welcome(view, parent);
      this.mount(view.children, view);
    }
  }

  private welcome(view: View, parent: View | undefined) {
    const { name, props } = view;
    const { engine } = this;
    if (name === 'RCTRawText' && !parent?.name.includes('Text'))
      engine.problems.push(`Text outside <Text>: "${String(props.text)}"`);
    if (isGestureRoot(view) && this.platform === 'android') {
      const around = this.lineOf(view).slice(1);
      const window = around.find(isOverlay);
      // Keeps the ancestors inside the nearest overlay. If they are a view, a scroll area, an
      // overlay and another scroll area, the index is 2 and the outer scroll area doesn't count.
      // Without an overlay, `window` is undefined and all of them remain.
      const inWindow = around.slice(0, window && around.indexOf(window));
      if (inWindow.some(isScroll) && !inWindow.some(isGestureRoot))
        engine.problems.push('What scrolls around a gesture takes the finger from it');
    }
    if (name === 'RNCSafeAreaProvider')
      engine.later(() =>
        this.tell(view, 'topInsetsChange', {
          insets: INSETS,
          verticalCornerAdaptedInsets: INSETS_OF_CORNERS,
          frame: { x: 0, y: 0, ...WINDOW },
        }),
      );
  }
}
