/** What React hands over for a view. Among much else: */
export interface Props {
  [name: string]: unknown;
  testID?: string;
  accessibilityLabel?: string;
  text?: string;
  placeholder?: string;
  multiline?: boolean;
  numberOfLines?: number;
  fontFamily?: string;
  fontSize?: number;
  lineHeight?: number;
  allowFontScaling?: boolean;
  maxFontSizeMultiplier?: number;
  letterSpacing?: number;
  textAlign?: string;
  textTransform?: string;
  paddingBottom?: number;
  opacity?: number;
  zIndex?: number;
  hitSlop?: Partial<Record<'left' | 'top' | 'right' | 'bottom', number>> | null;
  transform?: Record<string, string | number | undefined>[] | string;
}

export interface View {
  tag: number;
  name: string;
  props: Props;
  /** React's handle for the view, to which events are dispatched. */
  handle: unknown;
  children: View[];
}

export interface Point {
  x: number;
  y: number;
}

export interface Frame extends Point {
  width: number;
  height: number;
}

export const WINDOW = { width: 390, height: 844, scale: 3, fontScale: 1 };
export const INSETS = { top: 47, right: 0, bottom: 34, left: 0 };

export const isText = ({ name }: View) => name === 'RCTText';
export const isField = ({ name }: View) => name.includes('TextInput');
export const isScroll = ({ name }: View) => name.includes('ScrollView');
/** Layers that the system puts over everything else, wherever they are in the tree. */
export const isOverlay = ({ name }: View) => /FullWindowOverlay|ModalHostView/.test(name);
export const isPage = ({ name }: View) => /^RNS(Modal)?Screen$/.test(name);
/** What is as large as the window. */
export const isWindow = (view: View) => isOverlay(view) || isPage(view);

/** Views with this mark are animated, by a thread that isn't there. Here they're always at the end of their way. */
export const isAnimated = ({ props }: View) => props.collapsable === false;
export const isClear = (view: View) => !isAnimated(view) && (view.props.opacity ?? 1) < 0.01;

/** The view and all its descendants, in the order of rendering. */
export const within = (view: View): View[] => [view, ...view.children.flatMap(within)];

export const textOf = ({ name, props, children }: View): string =>
  name === 'RCTRawText' ? (props.text ?? '') : children.map(textOf).join('');

export const nameOf = (view: View) => view.props.testID || view.props.accessibilityLabel || textOf(view) || view.name;
