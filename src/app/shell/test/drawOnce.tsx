import type { ReactNode } from 'react';
import { renderToStaticMarkup } from 'react-dom/server';
import { Provider } from 'react-redux';
import type { KuvStore } from '../store';

/** The page's markup as it's first drawn. No effect runs. */
export const drawOnce = (store: KuvStore, page: ReactNode) =>
  renderToStaticMarkup(<Provider store={store as never}>{page}</Provider>);

/** What a hook returns to a page that is drawn once. */
export function valueOnce<Value>(store: KuvStore, useValue: () => Value): Value {
  const returned: Value[] = [];
  function Page() {
    returned.push(useValue());
    return null;
  }
  drawOnce(store, <Page />);
  return returned[0]!;
}
