/*
 * Opens a wine's details, handing over the whole wine, not its id.
 */
import { NavigationService } from '@/app/core/NavigationService';
import type { WineBottle } from '@/services/model/records/wineRecords';

export const openWine = (item: WineBottle) => NavigationService.navigate('VirtualWineDetails', { item });
