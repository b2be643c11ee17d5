import type { AppState } from './AppState';
import type { NoParams, RouteParams } from './Routes';

/** The result of `typeof` for a value of this type. */
type KindOf<Value> = Value extends string
  ? 'string'
  : Value extends number
    ? 'number'
    : Value extends boolean
      ? 'boolean'
      : Value extends (...values: never[]) => unknown
        ? 'function'
        : 'object';

/** What a screen can't be rendered without. If it's missing, the home opens instead. */
export interface Subject {
  /**
   * The screen is about the active appliance: always, or when the function says so. An appliance that the parameters
   * name becomes the active one first. 'kept': it can do without, but stays with the one that it was opened for.
   */
  activeAppliance?: true | 'kept' | ((state: AppState, params: RouteParams) => boolean);
  /** The required parameters, each with its `typeof`: a link may pass a string for any of them. */
  params?: Readonly<Record<string, string>>;
}

type RequiredKinds<Params> = {
  [Name in keyof Params as NoParams extends Pick<Params, Name> ? never : Name]: KindOf<Params[Name]>;
};

/** A route with required parameters has to name them all, so that its screen can rely on their types. */
export type SubjectFor<Params> = NoParams extends Params ? unknown : { subject: { params: RequiredKinds<Params> } };
