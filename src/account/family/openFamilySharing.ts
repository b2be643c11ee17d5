import { awaitOpening } from '@/app/core/awaitOpening';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { storage } from '@/platform/storage/storage';
import { WELCOMED_KEY } from './model/welcomed';

/** Opens the family; the first time by the page that says what it's about. */
export async function openFamilySharing() {
  const isAwaited = awaitOpening(Screen.FamilySharing);
  const isWelcomed = await storage.getItem(WELCOMED_KEY).catch(() => null);
  if (isAwaited()) NavigationService.navigate(isWelcomed ? Screen.FamilySharing : 'CreateFamilySharing');
}
