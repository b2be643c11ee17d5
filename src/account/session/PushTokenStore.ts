import { defer, type Observable } from 'rxjs';
import { Service } from '@/app/core/Service';

/** Holds the device's push token in memory while a person is signed in. The device provides it again at every start. */
export class PushTokenStore extends Service {
  private token = '';

  getToken() {
    return this.token;
  }

  /** Emits when the token has been set. */
  updateToken(token: string): Observable<void> {
    return defer(async () => {
      this.token = token;
    });
  }
}
