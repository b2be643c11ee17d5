import { BehaviorSubject, defer, type Observable } from 'rxjs';
import { personalValue } from '@/account/session/personalStorage';
import { Service } from '@/app/core/Service';
import type { HiddenPopups } from './state/popupsSlice';

const stored = personalValue<HiddenPopups>('hiddenPopups');

/** Stores on the device which hints the person has hidden permanently. */
export class PopupsService extends Service {
  private readonly hidden$ = new BehaviorSubject<HiddenPopups>({});

  retrieveAllPopupsFromStorage(): Observable<void> {
    return defer(async () => this.hidden$.next({ ...(await stored.get()) }));
  }

  getPopupsData$(): Observable<HiddenPopups> {
    return this.hidden$;
  }

  hidePopup$(name: string) {
    return this.change((hidden) => ({ ...hidden, [name]: true }));
  }

  /** Lets a hidden hint be shown again. */
  showPopup$(name: string) {
    return this.change((hidden) => Object.fromEntries(Object.entries(hidden).filter(([known]) => known !== name)));
  }

  /** Emits only after the change has been stored. */
  private change(edit: (hidden: HiddenPopups) => HiddenPopups): Observable<void> {
    return defer(async () => this.hidden$.next(await stored.change((hidden = {}) => edit(hidden))));
  }
}
