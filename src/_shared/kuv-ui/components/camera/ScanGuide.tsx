/*
 * Picks the guide that is drawn over the live preview, by the kind of thing being photographed.
 * Some guides are sized by `rect`, the measured preview, and others by the window. The remaining
 * props concern the drum guide alone and are passed to no other.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { translate } from '@/app/core/translate';
import { CameraOverlay } from '../scan/CameraOverlay';
import { OverlayType } from '../scan/model/OverlayType';
import { PolygonOverlay } from '../scan/PolygonOverlay';
import { PolygonOverlay_DW } from '../scan/PolygonOverlay_DW';
import { SnapAndDryOverlay, type SnapAndDryOverlayProps } from '../scan/SnapAndDryOverlay';
import { ViewfinderOverlay } from '../scan/ViewfinderOverlay';

export interface ScanGuideProps extends SnapAndDryOverlayProps {
  overlayType: OverlayType;
  /** The size of the picture on the screen. */
  rect: { w: number; h: number };
}

/** Shows how to hold what is photographed. Some things need no guide. */
export function ScanGuide({ overlayType, rect, ...drum }: ScanGuideProps) {
  const { width, height } = useWindowDimensions();
  switch (overlayType) {
    // The dark band takes 7.15% of the window's height, about 57 of 800, while the viewfinder is
    // centred over the whole preview.
    case OverlayType.RECEIPT_SCAN:
      return (
        <>
          <View style={[styles.band, { height: height * 0.0715 }]} />
          <View style={styles.centred}>
            <ViewfinderOverlay />
          </View>
        </>
      );
    case OverlayType.LABEL_SCAN:
    case OverlayType.VIVINO_SCAN:
      return <PolygonOverlay maskType={overlayType} rect={rect} />;
    case OverlayType.VWC_VIVINO_SCAN:
      return <PolygonOverlay isVWC maskType={overlayType} rect={rect} />;
    case OverlayType.SNAP_AND_DRY:
      return <SnapAndDryOverlay {...drum} />;
    // The height is the smaller of two limits. In a window 800 high, a preview of 500 gives
    // min(540, 452) = 452, and one of 640 gives min(540, 592) = 540. The 48 leaves at least 24
    // free above and below.
    case OverlayType.SNAP_AND_WASH:
      return (
        <View style={styles.centred}>
          <CameraOverlay
            title={translate('SNAP_AND_WASH.CAMERA_SHAPE_TEXT')}
            width={width * 0.9}
            height={Math.min(height - 260, rect.h - 48)}
          />
        </View>
      );
    case OverlayType.DW_UPPER_BASKET:
    case OverlayType.DW_LOWER_BASKET:
      return <PolygonOverlay_DW maskType={overlayType} rect={rect} />;
    // `SNAP_AND_COOK`, for one, ends here: its screen turns the overlay on but gets no guide.
    default:
      return null;
  }
}

const styles = StyleSheet.create({
  band: { backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  centred: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
