/*
 * Shows an explanation in a bottom sheet, with a legend in it if one is given. It holds no state:
 * closing only calls the setter with false, so the owner decides when it disappears.
 */
import { BottomSheet } from '@/_shared/design-system/components/sheet/BottomSheet';
import type { LegendItem } from '../model/LegendItem';
import { LegendaList } from './LegendaList';

interface MoreInfoDrawerProps {
  isDrawerVisible: boolean;
  setIsDrawerVisible: (isVisible: boolean) => void;
  title: string;
  description: string;
  legenda?: readonly LegendItem[];
}

export const MoreInfoDrawer = ({ isDrawerVisible, setIsDrawerVisible, legenda, ...texts }: MoreInfoDrawerProps) => (
  <BottomSheet.Standard {...texts} isVisible={isDrawerVisible} onClose={() => setIsDrawerVisible(false)}>
    {legenda && <LegendaList data={legenda} />}
  </BottomSheet.Standard>
);
