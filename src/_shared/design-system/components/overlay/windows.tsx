import {
  createContext,
  Fragment,
  use,
  useId,
  useLayoutEffect,
  useState,
  useSyncExternalStore,
  type ReactElement,
  type ReactNode,
} from 'react';
import { SafeAreaInsetsContext, useSafeAreaInsets, type EdgeInsets } from 'react-native-safe-area-context';
import { createEmitter } from '@/app/core/createEmitter';

/** The window of the pages. */
const pages = {};

let state: {
  /** That of the pages, and those that are open over it, the topmost last. */
  windows: readonly object[];
  /** What lies above all windows. */
  raised: readonly ReactElement[];
} = { windows: [pages], raised: [] };

const changes = createEmitter();

function change(part: Partial<typeof state>) {
  state = { ...state, ...part };
  changes.emit();
}

const OwnWindow = createContext<object>(pages);

/** What the system covers at the edges of the app's window. */
export const WindowInsetsContext = createContext<EdgeInsets | undefined>(undefined);

/** For what lies over the whole window. A page's own insets are smaller if it stands below a header, or on a sheet. */
export function useWindowInsets() {
  const ofPage = useSafeAreaInsets();
  return use(WindowInsetsContext) ?? ofPage;
}

/** False while the window around a component can't have the keyboard yet. */
export const HasKeyboardContext = createContext(true);

/** Returns a function that tells whether the window around the component is the topmost. */
export function useIsOnTop() {
  const own = use(OwnWindow);
  return () => state.windows.at(-1) === own;
}

function Opening({ window }: { window: object }) {
  useLayoutEffect(() => {
    change({ windows: [...state.windows, window] });
    return () => change({ windows: state.windows.filter((other) => other !== window) });
  }, [window]);
  return null;
}

/** Encloses what is in a window over the pages. */
export function InWindow({ children }: { children: ReactNode }) {
  const [window] = useState({});
  const insets = use(WindowInsetsContext) ?? use(SafeAreaInsetsContext);
  return (
    <OwnWindow value={window}>
      {/* The first child, as its effects run first: another window among the children opens later. */}
      <Opening window={window} />
      <SafeAreaInsetsContext value={insets}>{children}</SafeAreaInsetsContext>
    </OwnWindow>
  );
}

/** Has the `Raised` of the topmost window draw something. */
export function useRaised(content: ReactNode) {
  const key = useId();
  useLayoutEffect(() => {
    const entry = <Fragment key={key}>{content}</Fragment>;
    change({ raised: [...state.raised, entry] });
    return () => change({ raised: state.raised.filter((other) => other !== entry) });
  });
}

const nothing: typeof state.raised = [];

/** The place in each window for what lies above all of them. */
export function Raised() {
  const isOnTop = useIsOnTop();
  return useSyncExternalStore(changes.subscribe, () => (isOnTop() ? state.raised : nothing));
}
