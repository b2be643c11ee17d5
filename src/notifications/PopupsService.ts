import { BehaviorSubject, concatMap, defer, map, tap, type Observable } from 'rxjs';
import { logger } from '@/app/core/logger';
import { ObservableStorage } from '@/app/core/ObservableStorage';
import { Service } from '@/app/core/Service';
import type { HiddenPopups } from './state/popupsSlice';

const KEY = '@kuv/hiddenPopups';

const isRecord = (value: unknown): value is HiddenPopups =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Keeps on the device which hints the person has dismissed for good. */
export class PopupsService extends Service {
  private readonly hidden$ = new BehaviorSubject<HiddenPopups>({});

  retrieveAllPopupsFromStorage(): Observable<void> {
    return ObservableStorage.getInstance()
      .getItem(KEY)
      .pipe(map((text) => this.hidden$.next(this.read(text))));
  }

  getPopupsData$(): Observable<HiddenPopups> {
    return this.hidden$;
  }

  hidePopup$(name: string) {
    return this.change((hidden) => ({ ...hidden, [name]: true }));
  }

  /** Shows a dismissed hint again on its next occasion. */
  showPopup$(name: string) {
    return this.change((hidden) => Object.fromEntries(Object.entries(hidden).filter(([known]) => known !== name)));
  }

  /** Builds on what is stored, which may not have been read yet. What isn't stored isn't shown as done. */
  private change(edit: (hidden: HiddenPopups) => HiddenPopups): Observable<void> {
    return defer(() => this.retrieveAllPopupsFromStorage()).pipe(
      map(() => edit(this.hidden$.value)),
      concatMap((hidden) =>
        ObservableStorage.getInstance()
          .setItem(KEY, hidden)
          .pipe(tap(() => this.hidden$.next(hidden))),
      ),
    );
  }

  private read(text: string | null): HiddenPopups {
    try {
      const stored: unknown = JSON.parse(text ?? '{}');
      return isRecord(stored) ? stored : {};
    } catch (error) {
      logger.warn('[popups] what was dismissed is not readable', error);
      return {};
    }
  }
}
