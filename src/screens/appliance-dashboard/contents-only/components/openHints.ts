/*
 * Opens the hints of one category by its code, passing the title along untranslated.
 */
import { NavigationService } from '@/app/core/NavigationService';
import type { HintCategory } from '@/services/model/records/Hint';

export const openHints = ({ code, title }: HintCategory, applianceType: string | undefined) =>
  NavigationService.navigate('HintsList', { hintId: code, applianceType, label: title });
