import { createAction, createReducer, type Action, type PayloadAction } from '@reduxjs/toolkit';
import type { AppState } from './AppState';
import { clearRedux } from './clearRedux';
import { rehydrate, restoredFields, STORED_KEY, type StoredState } from './persistedState';

// `any`: one table holds reducers of many payloads.
type CaseReducers<State> = Record<string, (state: State, action: PayloadAction<any>) => State | void>;
type SliceSelectors<State> = Record<string, (state: State, ...args: any[]) => unknown>;

type Payload<Case> = Case extends (state: any) => unknown
  ? void
  : Case extends (state: any, action: PayloadAction<infer P>) => unknown
    ? P
    : never;

export type ActionCreator<P> = ([P] extends [void]
  ? () => PayloadAction<P>
  : undefined extends P
    ? (payload?: P) => PayloadAction<P>
    : (payload: P) => PayloadAction<P>) & { type: string; match(action: Action): action is PayloadAction<P> };

type SliceActions<Cases> = { [Name in keyof Cases]: ActionCreator<Payload<Cases[Name]>> };

type AppSelectors<Selectors> = {
  [Name in keyof Selectors]: Selectors[Name] extends (state: any, ...args: infer Args) => infer Result
    ? (state: AppState, ...args: Args) => Result
    : never;
};

export interface Slice<State = unknown> {
  name: string;
  reducer(state: State | undefined, action: Action): State;
  getInitialState(): State;
  select(state: AppState): State;
  persist: readonly string[];
}

interface SliceOptions<State, Cases, Selectors> {
  /** The key in the state tree, and the first half of every action type. */
  name: string;
  initialState: State;
  reducers: Cases;
  selectors?: Selectors & SliceSelectors<NoInfer<State>>;
  /**
   * Fields that outlive a restart of the app. Never tokens, errors or loaders. A changed meaning gets a new name, and what's
   * missing means "none yet".
   */
  persist?: readonly (keyof NoInfer<State> & string)[];
  /** Keeps its state on the root reset. */
  keepOnReset?: boolean;
  /** How `setDemo` becomes an action type: "demo/SET_DEMO", or "demo/setDemo". */
  actionTypes?: 'UPPER_SNAKE' | 'asWritten';
  /** The few types that follow neither rule, by the name of their case. */
  oddTypes?: { [Name in keyof NoInfer<Cases>]?: string };
}

const slicesByAction = new Map<string, Slice<any>>();

/** The slice that an action belongs to, if its module has been loaded. It may not be part of the store yet. */
export const sliceOfAction = (type: string): Slice | undefined => slicesByAction.get(type);

const upperSnake = (name: string) => name.replace(/([a-z0-9])([A-Z])/g, '$1_$2').toUpperCase();

/**
 * A slice of the store: its actions, its reducer and its selectors, which take the whole state. The root reset returns
 * it to its initial state; the fields in `persist` are restored at the start.
 */
export function defineSlice<
  State extends object,
  Cases extends CaseReducers<State>,
  Selectors extends SliceSelectors<State> = {},
>(options: SliceOptions<State, Cases, Selectors>) {
  const {
    name,
    initialState,
    reducers,
    selectors,
    persist = [],
    keepOnReset = false,
    actionTypes = 'UPPER_SNAKE',
    oddTypes,
  } = options;

  const actions = Object.fromEntries(
    Object.keys(reducers).map((key) => [
      key,
      createAction(
        oddTypes?.[key] ?? `${name}/${actionTypes === 'UPPER_SNAKE' ? upperSnake(key) : key}`,
        (payload: unknown) => ({
          payload,
        }),
      ),
    ]),
  );

  const reducer = createReducer(initialState, (builder) => {
    for (const [key, reduce] of Object.entries(reducers)) {
      builder.addCase(actions[key]!, (state, action) => reduce(state as State, action) as never);
    }
    if (!keepOnReset) builder.addCase(clearRedux, () => initialState);
    builder.addCase(rehydrate, (state, { payload }) => {
      void Object.assign(state, restoredFields(payload[name], initialState, persist));
    });
  });

  // Until the slice is part of the store, its selectors return the state that it will start with.
  let first: { stored?: unknown; state: State } = { state: initialState };
  const firstState = (stored: unknown) => {
    if (stored !== first.stored)
      first = { stored, state: { ...initialState, ...restoredFields(stored, initialState, persist) } };
    return first.state;
  };
  const ownState = (state: AppState) =>
    (state[name] as State | undefined) ?? firstState((state[STORED_KEY] as StoredState | undefined)?.[name]);
  const appSelectors = Object.fromEntries(
    Object.entries(selectors ?? {}).map(([key, select]) => [
      key,
      (state: AppState, ...args: unknown[]) => select(ownState(state), ...args),
    ]),
  );

  const slice = {
    name,
    reducer: reducer as Slice<State>['reducer'],
    getInitialState: () => initialState,
    persist,
    /** The slice's own state, for selectors that stand in other files. */
    select: ownState,
    actions: actions as unknown as SliceActions<Cases>,
    selectors: appSelectors as AppSelectors<Selectors>,
  };
  for (const { type } of Object.values(actions)) slicesByAction.set(type, slice);
  return slice;
}

/** A case that changes no state, for an action that only an epic handles. */
export const request =
  <Given = void>() =>
  (_state: unknown, _action: PayloadAction<Given>): void => {};

/** Makes the cases that store their payload in a field: with `to = settersOf<State>()`, `setName: to('name')`. */
export const settersOf =
  <State>() =>
  <Field extends keyof State>(field: Field) =>
  (state: State, { payload }: PayloadAction<State[Field]>) => {
    state[field] = payload;
  };
