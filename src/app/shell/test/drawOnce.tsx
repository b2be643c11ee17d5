import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { renderToStaticMarkup } from 'react-dom/server';
import { Provider } from 'react-redux';
import type { KuvStore } from '../store';

/** A page that is in sight. */
const navigation = { isFocused: () => true, addListener: () => () => {} };
const route = { key: 'page', name: 'Page' };

/** The page's markup as it's first drawn. No effect runs. */
export const drawOnce = (store: KuvStore, page: ReactNode) =>
  renderToStaticMarkup(
    <NavigationContext value={navigation as never}>
      <NavigationRouteContext value={route}>
        <Provider store={store as never}>{page}</Provider>
      </NavigationRouteContext>
    </NavigationContext>,
  );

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
