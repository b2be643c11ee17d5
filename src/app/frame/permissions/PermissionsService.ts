import { defer, firstValueFrom, shareReplay, Subject, takeUntil, type Observable } from 'rxjs';
import { AsyncStorageKeys } from '@/app/core/AsyncStorageKeys';
import { logger } from '@/app/core/logger';
import { ObservableStorage } from '@/app/core/ObservableStorage';
import { promiseWithTimeout } from '@/app/core/promiseWithTimeout';
import { Service } from '@/app/core/Service';
import { permissions } from '@/platform/permissions/permissions';
import { Permission, type LocationAccuracy, type PermissionStatus } from '@/platform/permissions/types';
import { systemSettings } from '@/platform/settings/systemSettings';

const STORAGE_KEY = '@kuv/requestedPermissions';
const ANSWER_MS = 2000;

type Refused = Readonly<Record<string, true | undefined>>;

/** Checks permissions, asks for them, and opens the settings where they can be changed. */
export class PermissionsService extends Service {
  static override readonly outlivesSession = true;
  private refused?: Promise<Refused>;

  /** Emits each answer of the person, also when the caller has stopped waiting. */
  readonly answered$ = new Subject<{ permission: Permission; status: PermissionStatus }>();

  checkLocationAccuracy = () =>
    this.shared<LocationAccuracy | undefined>(async () => {
      try {
        return await permissions.locationAccuracy();
      } catch (error) {
        logger.warn('Cannot check location accuracy', error);
        return undefined;
      }
    });

  /** Shows the system's question until it's refused once; afterwards only the settings can change the answer. */
  checkOrRequestOnce = (permission: Permission) =>
    this.shared(async () => {
      logger.log(`PermissionService.checkOrRequestOnce(permission = ${permission})`);
      if (await this.isAllowed(permission)) return 'granted';
      return (await this.getRefused())[permission] ? 'blocked' : this.ask(permission);
    });

  checkOrRequest = (permission: Permission) =>
    this.shared(async () => ((await this.isGranted(permission)) ? 'granted' : this.ask(permission)));

  /** Never asks. */
  checkOnly = (permission: Permission) =>
    this.shared(async () => ((await this.isGranted(permission)) ? 'granted' : 'blocked'));

  /** Whether the system's question can still be shown. If not, only the settings can change the answer. */
  mayBeAsked = (permission: Permission) =>
    this.shared(
      async () => (await permissions.check(permission)) === 'denied' && !(await this.getRefused())[permission],
    );

  request = (permission: Permission) => this.shared(() => this.ask(permission));

  /** Waits for the person's answer, however long they read the question. */
  requestPatiently = (permission: Permission) => this.shared(() => this.answerTo(permission));

  openSettings = () => this.shared(() => systemSettings.open('app'));
  openWifiSettings = () => this.shared(() => systemSettings.open('wifi'));
  openLocationSettings = () => this.shared(() => systemSettings.open('location'));

  protected override onDestroy() {
    this.answered$.complete();
  }

  /** Runs the work once, when first subscribed, and shares the result. */
  private shared<T = PermissionStatus>(work: () => Promise<T>): Observable<T> {
    return defer(work).pipe(takeUntil(this.destroyed$), shareReplay(1));
  }

  private async isAllowed(permission: Permission): Promise<boolean> {
    if ((await permissions.check(permission)) !== 'granted') return false;
    await this.note(permission, undefined).catch(() => undefined);
    return true;
  }

  private async isGranted(permission: Permission): Promise<boolean> {
    if (!(await this.isAllowed(permission))) return false;
    if (permission === Permission.location || permission === Permission.backgroundLocation)
      await firstValueFrom(ObservableStorage.getInstance().setItem(AsyncStorageKeys.LOCATION_ONCE_ALLOWED, 'true'));
    return true;
  }

  private async answerTo(permission: Permission): Promise<PermissionStatus> {
    const status = await permissions.request(permission);
    await this.note(permission, status === 'granted' ? undefined : true);
    this.answered$.next({ permission, status });
    return status;
  }

  /** After a timeout the permission counts as refused until the next check. */
  private async ask(permission: Permission): Promise<PermissionStatus> {
    logger.log(`PermissionService.request(permission = ${permission})`);
    try {
      const status = await promiseWithTimeout(this.answerTo(permission), ANSWER_MS);
      if (status) return status;
      throw new Error('No answer yet');
    } catch (error) {
      logger.warn('Cannot request permission', error);
      return 'blocked';
    }
  }

  /** Read from the storage once and then cached; each change is also written to the storage. */
  private async getRefused(): Promise<Refused> {
    this.refused ??= firstValueFrom(ObservableStorage.getInstance().getItem<Refused>(STORAGE_KEY, true)).then(
      (stored) => stored ?? {},
    );
    try {
      return await this.refused;
    } catch (error) {
      this.refused = Promise.resolve({});
      throw error;
    }
  }

  /** A granted permission isn't noted: it may have been given for this time only. */
  private async note(permission: Permission, isRefused: true | undefined) {
    const before = this.getRefused();
    this.refused = before.then((refused) => ({ ...refused, [permission]: isRefused }));
    const refused = await this.refused;
    if ((await before)[permission] !== isRefused)
      await firstValueFrom(ObservableStorage.getInstance().setItem(STORAGE_KEY, refused)).catch(() => undefined);
  }
}
