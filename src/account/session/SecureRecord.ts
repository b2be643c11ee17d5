import { BehaviorSubject, defer, from, type Observable } from 'rxjs';
import { secureStorage } from '@/platform/secure-storage/secureStorage';

/** One record in the secure storage, with its current value as an observable. */
export class SecureRecord<T extends object> {
  readonly value$ = new BehaviorSubject<T | undefined>(undefined);
  private readonly key: string;

  constructor(key: string) {
    this.key = key;
  }

  /** Loads the stored record; undefined if it's damaged. One that is stored or deleted meanwhile takes precedence. */
  load(): Observable<T | undefined> {
    return defer(async () => {
      const known = this.value$.value;
      const text = await secureStorage.getItem(this.key);
      if (this.value$.value === known) this.value$.next(this.parse(text));
      return this.value$.value;
    });
  }

  private parse(text: string | null) {
    try {
      return text ? (JSON.parse(text) as T) : undefined;
    } catch {
      return undefined;
    }
  }

  /** Replaces the record, or deletes it; emits when that is stored. */
  store(value: T | undefined): Observable<void> {
    return defer(() => {
      this.value$.next(value);
      return from(value ? secureStorage.setItem(this.key, JSON.stringify(value)) : secureStorage.removeItem(this.key));
    });
  }
}
