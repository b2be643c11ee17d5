/*
 * Fills the screen with a series of steps: a bar with skip and back on top, the pager in a scroll
 * view, and the main button with the dots at the foot. The caller holds the index; both the pager
 * and the Next button ask for a new one through `setSelectedIndex`. On the last step the same
 * button takes the caller's text and action instead.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box } from '@/_shared/design-system/components/Box';
import { Button } from '@/_shared/design-system/components/button/Button';
import { DSScrollView } from '@/_shared/design-system/components/DSScrollView';
import { RepeatedTaps } from '@/_shared/design-system/components/taps/RepeatedTaps';
import { Shield } from '@/_shared/design-system/components/taps/Shield';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { DotsPagination } from './DotsPagination';
import type { WalkthroughStep } from './model/TutorialPage';
import { Pager } from './Pager';
import { hasVisual, VisualView } from './VisualView';

export interface WalkthroughProps {
  /**
   * The texts are translated when a step is drawn, so these hold keys.
   */
  items: readonly WalkthroughStep[];
  /**
   * Counts from 0. Nothing here keeps a copy, so a press on Next has no effect until the caller
   * passes the new value.
   */
  selectedIndex: number;
  setSelectedIndex: (index: number) => void;
  /** Without it there's no skip link. */
  onPressSkipLink?: () => void;
  /**
   * Converts the translated word by the rules of the device's language.
   */
  isSkipInCapitals?: boolean;
  /** Adds a back arrow. */
  onBack?: () => void;
  /**
   * Shown as it is, so it must already be translated, unlike the texts of the steps.
   */
  lastStepButtonText: string;
  /**
   * Replaces the move to a next step; leaving the walkthrough is up to the caller.
   */
  lastStepButtonOnPress: () => void;
  /** The maximum share of the window's height that a picture takes up. */
  pictureShare?: number;
  /** Replaces the default page background. */
  backgroundColor?: string;
}

/**
 * An `svg` goes before any other visual. The picture takes the full width and derives its height
 * from the aspect ratio until `pictureHeight` stops it: at a width of 460 it would be 400 high,
 * but a window of 800 with the default share allows 800 × 0.45 = 360.
 */
function Step({ step, pictureHeight }: { step: WalkthroughStep; pictureHeight: number }) {
  return (
    <View style={styles.step}>
      {(!!step.svg || hasVisual(step)) && (
        <View style={[styles.picture, { maxHeight: pictureHeight }]}>{step.svg ?? <VisualView visual={step} />}</View>
      )}
      <Typography variant="title_md" headingLevel={1} textAlign="center">
        {translate(step.title)}
      </Typography>
      <Typography variant="body_md_regular" colorKey="kuv_sem_color_onSurface_secondary" textAlign="center">
        {translate(step.description)}
      </Typography>
    </View>
  );
}

/** A whole page that introduces something, step by step. */
export function Walkthrough(props: WalkthroughProps) {
  const { items, selectedIndex, setSelectedIndex, onPressSkipLink, onBack, pictureShare = 0.45 } = props;
  const { top, bottom } = useSafeAreaInsets();
  // The hook renders again when the window changes, so the limit follows a rotation.
  const pictureHeight = useWindowDimensions().height * pictureShare;
  // With `>=`, an index past the end and an empty list also count as the last step, so Next can't
  // lead any further.
  const isLast = selectedIndex >= items.length - 1;
  const skip = translate('GLOBALS.GENERAL.SKIP');

  return (
    <Box
      flex={1}
      backgroundColor={props.backgroundColor}
      backgroundColorKey="kuv_sem_color_surface_low"
      paddingTop={top}
      paddingBottom={bottom}
    >
      <View style={styles.column} testID="walkthrough">
        <View style={styles.bar}>
          {onPressSkipLink && (
            <Button.Action
              variant="ghost"
              label={props.isSkipInCapitals ? skip.toLocaleUpperCase() : skip}
              onPress={onPressSkipLink}
              testID="walkthrough-skip"
            />
          )}
          {onBack && (
            <Button.Icon
              variant="ghost"
              iconMonochromeName="icon.common.arrow-back"
              accessibilityLabel={translate('GLOBALS.GENERAL.BACK')}
              onPress={onBack}
            />
          )}
        </View>
        <DSScrollView contentContainerStyle={styles.middle}>
          <Pager
            // oxlint-disable-next-line react/jsx-key -- the pager gives each its place
            pages={items.map((step) => (
              <Step step={step} pictureHeight={pictureHeight} />
            ))}
            selectedIndex={selectedIndex}
            onSelect={setSelectedIndex}
            style={styles.pager}
          />
        </DSScrollView>
        <View style={styles.foot}>
          <RepeatedTaps isOn={!isLast}>
            <Button.Action
              label={isLast ? props.lastStepButtonText : translate('GLOBALS.GENERAL.NEXT')}
              onPress={isLast ? props.lastStepButtonOnPress : () => setSelectedIndex(selectedIndex + 1)}
              isFullWidth
              testID="walkthrough-next"
            />
          </RepeatedTaps>
          <DotsPagination sliderCount={items.length} selectedSliderIndex={selectedIndex} />
          {isLast && <Shield />}
        </View>
      </View>
    </Box>
  );
}

/**
 * `row-reverse` puts the skip link, first in the tree, at the far end and the back arrow at the
 * start when both are there. The bar keeps its minimum height without either. `middle` grows to
 * the free height and centres a short step, while a taller one scrolls. `maxWidth` keeps the lines
 * readable in a wide window.
 */
const styles = StyleSheet.create({
  column: { flex: 1, width: '100%', maxWidth: 560, alignSelf: 'center' },
  bar: { flexDirection: 'row-reverse', justifyContent: 'space-between', minHeight: 64, padding: 8 },
  middle: { flexGrow: 1, justifyContent: 'center' },
  pager: { flexGrow: 0 },
  step: { gap: 12, paddingHorizontal: 24 },
  picture: { width: '100%', aspectRatio: 1.15, alignItems: 'center', justifyContent: 'center', marginBottom: 20 },
  foot: { gap: 20, padding: 24 },
});
