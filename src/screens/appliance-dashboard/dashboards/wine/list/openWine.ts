import { NavigationService } from '@/app/core/NavigationService';
import type { WineBottle } from '@/services/model/records/wineRecords';

/** A wine's own page. */
export const openWine = (item: WineBottle) => NavigationService.navigate('VirtualWineDetails', { item });
