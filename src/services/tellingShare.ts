import { defer, finalize, type Observable } from 'rxjs';

/** Creates the progress callback of one of several files. */
type TellShare = (index?: number, count?: number) => (bytes: number, total?: number) => void;

/**
 * Reports the progress of an upload while the observable is subscribed. The upload itself continues after that, even in
 * the next person's session.
 */
export const tellingShare = <Value>(
  tell: (share?: number) => void,
  send: (tellShare: TellShare) => Observable<Value>,
): Observable<Value> =>
  defer(() => {
    let isAwaited = true;
    const tellShare: TellShare =
      (index = 0, count = 1) =>
      (bytes, total) => {
        if (isAwaited && total) tell((index + bytes / total) / count);
      };
    return send(tellShare).pipe(
      finalize(() => {
        isAwaited = false;
        tell();
      }),
    );
  });
