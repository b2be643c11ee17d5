import type { Engine } from './Engine';
import { lenient } from './lenient';

type Props = Record<string, unknown>;

export interface View {
  tag: number;
  name: string;
  props: Props;
  /** React's handle for the view, to which events are dispatched. */
  handle: unknown;
  children: View[];
}

export const WINDOW = { width: 390, height: 844, scale: 3, fontScale: 1 };
export const INSETS = { top: 47, right: 0, bottom: 34, left: 0 };

/** There is no layout: a view has the size of its style, or about that of the page. */
export const frameOf = ({ width, height }: Props = {}) => ({
  x: 0,
  y: 0,
  width: Number(width) || WINDOW.width,
  height: Number(height) || 700,
});

/** The view and all its descendants, in the order of rendering. */
export const within = (view: View): View[] => [view, ...view.children.flatMap(within)];

const withProps = (view: View, props: Props): View => ({ ...view, props: { ...view.props, ...props } });

/** The native views, as React's renderer creates and updates them. */
export class ViewTree {
  private readonly engine: Engine;
  private readonly parents = new Map<number, View | undefined>();
  /** The views of each window, by the tag of its root. */
  private readonly windows = new Map<number, View[]>();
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
      cloneNodeWithNewChildren: (view: View) => ({ ...view, children: [] }),
      cloneNodeWithNewProps: withProps,
      cloneNodeWithNewChildrenAndProps: (view: View, props: Props) => ({ ...withProps(view, props), children: [] }),
      createChildSet: () => [],
      appendChild: (parent: View, child: View) => parent.children.push(child),
      appendChildToSet: (set: View[], child: View) => set.push(child),
      completeRoot: (tag: number, views: View[]) => {
        this.windows.set(tag, views);
        this.mount(views);
      },
      registerEventHandler: (dispatch: ViewTree['dispatch']) => (this.dispatch = dispatch),
      unstable_DefaultEventPriority: 0,
      unstable_DiscreteEventPriority: 1,
      unstable_ContinuousEventPriority: 2,
      unstable_IdleEventPriority: 3,
      unstable_getCurrentEventPriority: () => 0,
    }),
  };

  constructor(engine: Engine) {
    this.engine = engine;
  }

  all = () => [...this.windows.values()].flat().flatMap(within);

  parentOf = ({ tag }: View) => this.parents.get(tag);

  tell({ handle, tag }: View, type: string, event: object) {
    this.dispatch?.(handle, type, { target: tag, ...event });
  }

  private mount(views: View[], parent?: View) {
    for (const view of views) {
      if (!this.parents.has(view.tag)) this.welcome(view, parent);
      this.mount(view.children, view);
    }
  }

  private welcome(view: View, parent: View | undefined) {
    const { tag, name, props } = view;
    const { engine } = this;
    this.parents.set(tag, parent);
    if (name === 'RCTRawText' && !parent?.name.includes('Text'))
      engine.problems.push(`Text outside <Text>: "${String(props.text)}"`);
    if (props.onLayout) engine.later(() => this.tell(view, 'topLayout', { layout: frameOf(props) }));
    if (name === 'RNCSafeAreaProvider')
      engine.later(() => this.tell(view, 'topInsetsChange', { insets: INSETS, frame: frameOf(WINDOW) }));
  }
}
