import { firstValueFrom } from 'rxjs';
import { PermissionsService } from '@/app/frame/permissions/PermissionsService';
import { IS_IOS } from '@/platform/platformFlags';

/** An iPhone is asked first whether the app may see its photos. Elsewhere it sees only what the person picks. */
export async function openGalleryWithPermissions<Picked>(open: () => Promise<Picked>, onRefused: () => void) {
  if (IS_IOS) {
    const status = await firstValueFrom(PermissionsService.getInstance().requestPatiently('photoLibrary'));
    if (status !== 'granted' && status !== 'limited') return onRefused();
  }
  return open();
}
