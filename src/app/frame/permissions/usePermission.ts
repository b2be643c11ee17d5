import { useEffect, useState } from 'react';
import { concatMap, merge, Observable, of, startWith, switchMap } from 'rxjs';
import { appState } from '@/platform/app-state/appState';
import type { Permission } from '@/platform/permissions/types';
import { PermissionsService } from './PermissionsService';

/** "askable": the system's question can be shown. "refused": only the settings help. */
export type PermissionState = 'granted' | 'askable' | 'refused';

/**
 * Emits when the app is active again: the person may have changed the permission in the settings. Those of a browser open
 * beside the page, which only loses the focus meanwhile. Phones have no such event.
 */
const returns$ = new Observable<void>((subscriber) => {
  const tell = () => subscriber.next();
  globalThis.addEventListener?.('focus', tell);
  subscriber.add(() => globalThis.removeEventListener?.('focus', tell));
  subscriber.add(appState.subscribe(tell));
});

/** The current state of a permission, without asking for it; `ask` does that. Undefined until it's known. */
export function usePermission(permission: Permission) {
  const [state, setState] = useState<PermissionState>();
  useEffect(() => {
    const service = PermissionsService.getInstance();
    const read = () =>
      service
        .checkOnly(permission)
        .pipe(
          concatMap((status) =>
            status === 'granted'
              ? of<PermissionState>('granted')
              : service
                  .mayBeAsked(permission)
                  .pipe(concatMap((mayBe) => of<PermissionState>(mayBe ? 'askable' : 'refused'))),
          ),
        );
    const subscription = merge(returns$, service.answered$)
      .pipe(startWith(undefined), switchMap(read))
      .subscribe({ next: setState, error: () => setState('refused') });
    return () => subscription.unsubscribe();
  }, [permission]);
  const ask = () =>
    void PermissionsService.getInstance()
      .checkOrRequestOnce(permission)
      .subscribe({ error: () => setState('refused') });
  return { state, ask };
}
