/*
 * Lays a veil with a text, a button and an arrow over the camera. Below them is a copy of the
 * camera's controls that can't be used. The button calls `onDone`, and it's up to the parent to
 * remove the tutorial then.
 */
import { StyleSheet, View } from 'react-native';
import { ServiceLabel } from '@/_shared/blocks/tutorial/ServiceLabel';
import { VEIL, type OverlayTutorialProps } from '@/_shared/blocks/tutorial/Spotlight';
import { Button } from '@/_shared/design-system/components/button/Button';
import { Typography } from '@/_shared/design-system/components/Typography';
import { CameraCaptureOverlay } from '@/_shared/kuv-ui/components/camera/CameraCaptureOverlay';
import { translate } from '@/app/core/translate';
import { ArrowTutorialProgram } from '@/generated/icons/tutorials';

/**
 * Fills the handlers of the copied controls, which must neither take a photo nor open the gallery.
 * Their view also ignores touches, so a tap doesn't get that far.
 */
const nothing = () => {};

/** Covers the camera while it's mounted, and points at a copy of the camera's controls. */
export const WineScanTutorial = ({ onDone }: OverlayTutorialProps) => (
  <View style={styles.veil}>
    <View style={styles.texts}>
      <ServiceLabel
        label={translate('WC.EDIT_BOTTLE.POWERED_BY')}
        icon={<Typography variant="body_sm_bold">{translate('WC.ADD_BOTTLE.WINE_SERVICE')}</Typography>}
      />
      <Typography variant="body_md_bold" textAlign="center">
        {translate('WC.ADD_BOTTLE.TUTORIAL')}
      </Typography>
      <Button.Action
        label={translate('ROBOT_CMD&CTRL.GENERAL.TUTORIAL_NEXT_STEP')}
        onPress={() => onDone()}
        isFullWidth
        testID="SkipBtn"
      />
      <ArrowTutorialProgram />
    </View>
    <View pointerEvents="none">
      <CameraCaptureOverlay
        capturePhoto={nothing}
        onClickGallery={nothing}
        onCancelPhoto={nothing}
        onClickFlash={nothing}
      />
    </View>
  </View>
);

/**
 * The content is pushed to the lower end, so the copied controls, which come last, are 40 above
 * the edge.
 */
const styles = StyleSheet.create({
  veil: { ...StyleSheet.absoluteFill, justifyContent: 'flex-end', paddingBottom: 40, backgroundColor: VEIL },
  texts: { alignItems: 'center', gap: 20, padding: 24 },
});
