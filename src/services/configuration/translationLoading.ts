import { of, type Observable } from 'rxjs';
import { defineSlot } from '@/app/core/points';

/**
 * Loads the texts of the app's language, and emits whether they are loading. Implemented by the translation service.
 */
export const translationLoading = defineSlot({
  start: (): Observable<boolean> => of(false),
});
