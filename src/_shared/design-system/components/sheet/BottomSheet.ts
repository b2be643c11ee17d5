/*
 * Groups the three sheets in one object. `Standard` and `Select` get their contents through
 * dynamic imports, while `Persistent` is imported directly and is thus there from the first
 * render.
 */
import type { BottomSheetSelectProps, BottomSheetStandardProps } from '../../model/SheetProps';
import { lazyOverlay } from '../overlay/lazyOverlay';
import { BottomSheetPersistent } from './BottomSheetPersistent';

const BottomSheetStandard = lazyOverlay<BottomSheetStandardProps>(
  'BottomSheet.Standard',
  async () => (await import('./BottomSheetStandardContent')).BottomSheetStandardContent,
);
const BottomSheetSelect = lazyOverlay<BottomSheetSelectProps>(
  'BottomSheet.Select',
  async () => (await import('./BottomSheetSelectContent')).BottomSheetSelectContent,
);

export const BottomSheet = {
  Standard: BottomSheetStandard,
  Select: BottomSheetSelect,
  Persistent: BottomSheetPersistent,
};
