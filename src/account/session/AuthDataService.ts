import { distinctUntilChanged, map, skipWhile, type Observable } from 'rxjs';
import { Service } from '@/app/core/Service';
import { AuthState, type AuthData } from '../model/AuthData';
import { SecureRecord } from './SecureRecord';

/** Stores the session of the signed-in person. */
export class AuthDataService extends Service {
  static override readonly outlivesSession = true;
  private readonly record = new SecureRecord<AuthData>('kuv.auth');
  private begun?: AuthData;

  constructor() {
    super();
    this.record.value$.subscribe((now) => {
      if (now?.sessionId !== this.begun?.sessionId) this.begun = now;
    });
  }

  /** Emits the current session at once, and then every change; undefined means "not signed in". */
  getAuthData$(): Observable<AuthData | undefined> {
    return this.record.value$;
  }

  /** The session as it is now. */
  getAuthData() {
    return this.record.value$.value;
  }

  /** The session as it was loaded or begun. Its tokens may have been renewed since. */
  getBegunAuthData() {
    return this.begun;
  }

  updateAuthData(authData: AuthData | undefined): Observable<void> {
    return this.record.store(authData);
  }

  retrieveAuthDataFromStorage(): Observable<AuthData | undefined> {
    return this.record.load();
  }

  /** Removes the session from memory only. */
  lock() {
    this.record.value$.next(undefined);
  }

  /** Emits `Unauthorized` when an existing session is lost. */
  getAuthStatus$(): Observable<AuthState> {
    return this.record.value$.pipe(
      skipWhile((authData) => !authData),
      map((authData) => (authData ? AuthState.Authorized : AuthState.Unauthorized)),
      distinctUntilChanged(),
    );
  }

  protected override onDestroy() {
    this.record.value$.complete();
  }
}
