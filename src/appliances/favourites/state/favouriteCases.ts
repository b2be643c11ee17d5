import { request } from '@/app/core/defineSlice';
import type { Reminder } from '../model/Reminder';

/** The favourites' part of the appliances slice. It only has requests: the list is stored in the programs slice. */
export const favouriteCases = {
  deleteFavoriteReminder: request<{ reminderId?: string; favoriteId?: string }>(),
  updateFavoriteReminder: request<{ id?: string; data: Reminder; favoriteId?: string }>(),
};
