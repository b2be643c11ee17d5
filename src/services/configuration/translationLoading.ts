import { of, type Observable } from 'rxjs';
import { defineSlot } from '@/app/core/points';

/** Loads the texts of the app's language, and tells whether that is under way. The translation service fills this in. */
export const translationLoading = defineSlot({
  start: (): Observable<boolean> => of(false),
});
