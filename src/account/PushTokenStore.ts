import { defer, type Observable } from 'rxjs';
import { Service } from '@/app/core/Service';

/** Holds the device's push token while a person is signed in. The device gives it anew at every start. */
export class PushTokenStore extends Service {
  private token = '';

  getToken() {
    return this.token;
  }

  /** Yields when the token is there. */
  updateToken(token: string): Observable<void> {
    return defer(async () => {
      this.token = token;
    });
  }
}
