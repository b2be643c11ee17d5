/*
 * Puts a program's sections into a DetailFrame whose foot holds the link for saving changes and,
 * laid over it, a persistent sheet with the start button, the schedule button and the summary. The
 * sheet reports its height, which becomes padding below the link, so the link stays above the
 * sheet when that grows or shrinks.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { useKeepFootClear } from '@/_shared/design-system/components/page/useKeepFootClear';
import { BottomSheetPersistent } from '@/_shared/design-system/components/sheet/BottomSheetPersistent';
import type { OpenProgram } from '../../engine/useProgramDraft';
import { DetailFrame } from '../components/DetailFrame';
import { SaveChangesLink } from '../favourite/SaveChangesLink';
import { useProgramActions } from '../hooks/useProgramActions';
import { getBottomSheetData } from '../model/getBottomSheetData';

function SummarySheet({ open }: { open: OpenProgram }) {
  const { bottomSheetPersistent: sheet } = useDesignSystem().componentTkn;
  const { bottom } = useSafeAreaInsets();
  const { startButton, scheduleButton } = useProgramActions(open, 'newDetail');
  // What is measured is the view with its padding, thus the link, the sheet and the bottom inset
  // together. A sheet of 80 with an inset of 34 gives a padding of 114.
  const onLayout = useKeepFootClear();
  const data = getBottomSheetData(open.figures);
  // The header height from the design tokens stands in until the sheet first reports its own
  // height.
  const [barHeight, setBarHeight] = useState<number>(sheet.kuv_comp_bottomSheetPersistent_header_height);
  return (
    <>
      <View onLayout={onLayout} style={[styles.place, { paddingBottom: barHeight + bottom }]}>
        <SaveChangesLink open={open} />
      </View>
      <View style={styles.over}>
        <View style={[styles.place, styles.fills]}>
          <BottomSheetPersistent
            data={data}
            buttonPrimary={startButton}
            action={scheduleButton}
            showExpandControl={data.length > 0}
            hideBackDrop
            onHeightChange={setBarHeight}
          />
        </View>
      </View>
    </>
  );
}

/** The frame of the newer detail: its sections scroll above a sheet with the start and the summary. */
export const ProgramDetails = ({ open, children }: { open: OpenProgram; children: ReactNode }) => (
  <DetailFrame open={open} foot={<SummarySheet open={open} />}>
    {children}
  </DetailFrame>
);

/**
 * Both 'over' and 'fills' cover more than the sheet itself, so both need box-none: without it they
 * would catch the touches meant for the link and the sections beneath.
 */
const styles = StyleSheet.create({
  place: { alignSelf: 'center', width: '100%', maxWidth: 640 },
  over: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  fills: { flex: 1, pointerEvents: 'box-none' },
});
