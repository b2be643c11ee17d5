import { switchMap, throwError } from 'rxjs';
import { PermissionsService } from '@/app/frame/permissions/PermissionsService';
import { GeolocationService } from '@/app/frame/utils/GeolocationService';

/** Never requests the permission. */
export const readPhonePosition = () =>
  PermissionsService.getInstance()
    .checkOnly('location')
    .pipe(
      switchMap((status) =>
        status === 'granted'
          ? GeolocationService.getInstance().getCurrentPosition({ enableHighAccuracy: true })
          : throwError(() => new Error('The phone may not tell where it is')),
      ),
    );
