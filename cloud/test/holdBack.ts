import { delayWhen, ReplaySubject, tap, type Observable } from 'rxjs';
import { onTestFinished, vi } from 'vitest';

type Operation = (of: never) => Observable<unknown>;

/** Holds back what the cloud has answered to an operation, until `release` is called. `answered` notes each answer. */
export function holdBack<Name extends string>(client: Record<Name, Operation>, name: Name) {
  const released = new ReplaySubject<void>();
  const answered = vi.fn<() => void>();
  const ask: Operation = client[name];
  const slow = vi.spyOn(client as Record<string, Operation>, name).mockImplementation((of) =>
    ask(of).pipe(
      tap(answered),
      delayWhen(() => released),
    ),
  );
  onTestFinished(() => slow.mockRestore());
  return { answered, release: () => released.next() };
}
