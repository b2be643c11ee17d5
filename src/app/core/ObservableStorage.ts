import { defer, map, type Observable } from 'rxjs';
import { storage } from '@/platform/storage/storage';
import { Service } from './Service';

/** The key-value storage as streams. They run when subscribed and fail with the storage's failure. */
export class ObservableStorage extends Service {
  /** The stored text, or the value decoded from it; null when nothing is stored. */
  getItem<T = string>(key: string, parse = false): Observable<T | null> {
    return defer(() => storage.getItem(key)).pipe(
      map((text) => (text !== null && parse ? (JSON.parse(text) as T) : (text as T | null))),
    );
  }

  /** A text is stored as it is, anything else as JSON. */
  setItem(key: string, value: unknown): Observable<void> {
    return defer(() => storage.setItem(key, typeof value === 'string' ? value : JSON.stringify(value)));
  }
}
