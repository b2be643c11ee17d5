import type { Observable } from 'rxjs';
import { Service } from '@/app/core/Service';
import type { UserInfo } from '../model/AuthData';
import { SecureRecord } from './SecureRecord';

/** Keeps the signed-in person's information. */
export class UserInfoDataStore extends Service {
  static override readonly outlivesSession = true;
  private readonly record = new SecureRecord<UserInfo>('kuv.user');

  /** The stored information; undefined when nobody is signed in. */
  getUserInfoData(): Observable<UserInfo | undefined> {
    return this.record.load();
  }

  updateUserInfoData(userInfo: UserInfo | undefined): Observable<void> {
    return this.record.store(userInfo);
  }
}
