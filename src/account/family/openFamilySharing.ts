import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { storage } from '@/platform/storage/storage';
import { WELCOMED_KEY } from './model/welcomed';

/** Opens the family; the first time by the page that says what it's about. */
export async function openFamilySharing() {
  const isWelcomed = await storage.getItem(WELCOMED_KEY).catch(() => null);
  NavigationService.navigate(isWelcomed ? Screen.FamilySharing : 'CreateFamilySharing');
}
