/** The whole state tree, as code outside its slices sees it: reached through selectors only. */
export type AppState = { readonly [sliceName: string]: unknown };
