import { of, type Observable } from 'rxjs';

/** Loads the texts of the app's language, and tells whether that is under way. The translation service fills this in. */
export const translationLoading = {
  start: (): Observable<boolean> => of(false),
};
