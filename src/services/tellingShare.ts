import { defer, finalize, type Observable } from 'rxjs';

/** For one of several files. */
type TellShare = (index?: number, count?: number) => (bytes: number, total?: number) => void;

/**
 * Tells how much of an upload has gone out, for as long as somebody waits for it. The upload itself goes on after that,
 * even into the next person's session.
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
