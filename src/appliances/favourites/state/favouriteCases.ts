import { request } from '@/app/core/defineSlice';
import type { Reminder } from '../model/Reminder';

/** The part of the appliances slice that is about favourites: requests only, the programs slice keeps the list. */
export const favouriteCases = {
  /** Opens a favourite with its present values; takes its id. */
  retrieveFavoriteCommandDetail: request<string>(),
  deleteFavoriteReminder: request<{ reminderId?: string; favoriteId?: string }>(),
  updateFavoriteReminder: request<{ id?: string; data: Reminder; favoriteId?: string }>(),
};
