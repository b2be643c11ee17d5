/*
 * Joins the factories of all families into one object and derives the family names from their
 * export names, both in the types and at run time. Values are computed lazily and then kept per
 * result, so repeated reads give the same reference.
 */
import type { SemanticTokens } from './createSemanticTokens';
import * as buttons from './families/buttonFamilies';
import * as cards from './families/cardFamilies';
import * as inputs from './families/inputFamilies';
import * as lists from './families/listFamilies';
import * as navigation from './families/navigationFamilies';
import * as overlays from './families/overlayFamilies';
import * as panels from './families/panelFamilies';
import * as selection from './families/selectionFamilies';

/**
 * An export name must be unique across these modules, as a later spread silently replaces an
 * earlier one.
 */
const factories = {
  ...buttons,
  ...cards,
  ...inputs,
  ...lists,
  ...navigation,
  ...overlays,
  ...panels,
  ...selection,
};

type Factories = typeof factories;
type FactoryName<Name extends string> = `component${Capitalize<Name>}`;
/**
 * The type-level twin of the renaming below: `componentActionButton` becomes `actionButton`.
 * Change both together.
 */
type Family = {
  [Name in keyof Factories]: Name extends `component${infer F}` ? Uncapitalize<F> : never;
}[keyof Factories];

export type ComponentTokens = {
  readonly [Name in Family]: ReturnType<Factories[FactoryName<Name> & keyof Factories]>;
};

/**
 * The tokens of all components by family: `componentList` creates `list`. A family is computed when it's first read.
 */
export function createComponentTokens(semanticTokens: SemanticTokens): ComponentTokens {
  const families = {};
  for (const [name, make] of Object.entries(factories)) {
    const family = name.charAt('component'.length).toLowerCase() + name.slice('component'.length + 1);
    // Declared inside the loop, so each getter has a cache of its own.
    let tokens: object | undefined;
    Object.defineProperty(families, family, { enumerable: true, get: () => (tokens ??= make({ semanticTokens })) });
  }
  return families as ComponentTokens;
}
