/*
 * Lays a veil over a screen with a hole at one row, and shows the text for that row underneath. A
 * press on the hole or on the button goes to the next step, and at the last step calls `onDone`;
 * the skip link calls it at once. The step is kept here, whereas the owner decides through
 * `visible` whether anything is shown.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '@/_shared/design-system/components/button/Button';
import { RepeatedTaps } from '@/_shared/design-system/components/taps/RepeatedTaps';
import { Shield } from '@/_shared/design-system/components/taps/Shield';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { useTurn } from '@/notifications/useTurn';
import { HoleOverlay } from './HoleOverlay';

/**
 * Shared by the overlay around the hole and the area below it, so that both look like one surface.
 */
export const VEIL = 'rgba(255, 255, 255, 0.94)';
const MARGIN = 8;

export interface SpotlightStep {
  /** A text key. */
  text: string;
  /** The position of the row, measured from below the header that stands above the page, or else the status bar. */
  row: { top: number; height: number };
}

export interface OverlayTutorialProps {
  visible?: boolean;
  onDone: () => void;
}

/** Dims a live screen except for one of its rows, and explains several rows one after the other. */
export function Spotlight({ steps, visible, onDone }: OverlayTutorialProps & { steps: readonly SpotlightStep[] }) {
  const { top } = useSafeAreaInsets();
  // It is 0 until the first layout, which is why the width of the hole is limited to 0 or more
  // below. A width of 390 gives a hole of 390 - 2 * 8 = 374.
  const [width, setWidth] = useState(0);
  const [index, setIndex] = useState(0);
  const step = steps[index];
  // Without a step, as with an empty list, no turn is requested. The hook has to stay above the
  // early return, since hooks must run in the same order on each render.
  const isInTurn = useTurn(!!visible && !!step);
  if (!isInTurn || !step) return null;

  const isLast = index === steps.length - 1;
  const goOn = isLast ? onDone : () => setIndex(index + 1);
  return (
    <View style={StyleSheet.absoluteFill} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <HoleOverlay
        x={MARGIN}
        y={top + step.row.top}
        w={Math.max(0, width - 2 * MARGIN)}
        h={step.row.height}
        r={16}
        solidColor={VEIL}
        onHolePress={goOn}
      />
      <View style={styles.below}>
        <Typography variant="body_md_bold" textAlign="center">
          {translate(step.text)}
        </Typography>
        <RepeatedTaps isOn={!isLast}>
          <Button.Action
            label={translate(isLast ? 'GLOBALS.GENERAL.GOT_IT' : 'GLOBALS.GENERAL.NEXT')}
            onPress={goOn}
            isFullWidth
          />
        </RepeatedTaps>
        {isLast && <Shield />}
      </View>
      <View style={[styles.head, { top }]}>
        <Typography variant="body_sm_bold">
          {translate('TUTORIAL.STEP_OF', { step: index + 1, steps: steps.length })}
        </Typography>
        <Button.Link label={translate('GLOBALS.GENERAL.SKIP').toLocaleUpperCase()} onPress={onDone} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  below: { flex: 1, gap: 24, padding: 24, backgroundColor: VEIL },
  head: {
    position: 'absolute',
    start: 24,
    end: 24,
    height: 64,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
});
