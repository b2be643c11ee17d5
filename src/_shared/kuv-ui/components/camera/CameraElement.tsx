import { useState, type ReactNode, type Ref } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { translate } from '@/app/core/translate';
import type { CameraHandle } from '@/platform/camera/types';
import { CapturedView } from '@/platform/image/CapturedView';
import type { CapturedViewHandle } from '@/platform/image/types';
import { OverlayType } from '../scan/model/OverlayType';
import { DragRectangle, type DraggedArea } from './DragRectangle';
import { LiveCamera } from './LiveCamera';
import { ScanGuide, type ScanGuideProps } from './ScanGuide';
import type { FlashEntry } from './typeFlash';

export interface CameraElementProps extends Omit<ScanGuideProps, 'rect'> {
  /** Shows the live preview, until a picture is taken. */
  showCamera?: boolean;
  /** The address of the taken picture. */
  photo?: string;
  enableOverlay?: boolean;
  typeFlash?: readonly FlashEntry[];
  indexTypeFlash?: number;
  cameraRef?: Ref<CameraHandle>;
  /** Rendered over the live preview, below the guide. */
  innerElement?: ReactNode;
  /** Captures the picture as it's shown; for laundry only. */
  viewShotRef?: Ref<CapturedViewHandle>;
  /** Called when the person has marked a part of the live preview. */
  onSelectArea?: (area: DraggedArea) => void;
  /** There's no camera, so no guide is shown. */
  isWithoutCamera?: boolean;
  setHasCamera: (has: boolean) => void;
}

function TakenPicture({ photo, overlayType, viewShotRef }: CameraElementProps) {
  const isCaptured = overlayType === OverlayType.SNAP_AND_WASH;
  const picture = photo ? (
    <Image
      accessibilityLabel={translate('KUV_UI.CAMERA.PICTURE')}
      source={{ uri: photo }}
      resizeMode={isCaptured ? 'cover' : 'contain'}
      style={styles.whole}
    />
  ) : null;
  return isCaptured ? <CapturedView ref={viewShotRef}>{picture}</CapturedView> : picture;
}

/** The live preview with its guide, or the picture that was taken. */
export function CameraElement(props: CameraElementProps) {
  const { showCamera, photo, enableOverlay, typeFlash, indexTypeFlash = 0, cameraRef, innerElement } = props;
  const { onSelectArea, isWithoutCamera, overlayType, isActive, title, percentage, setPercentage } = props;
  const [rect, setRect] = useState<ScanGuideProps['rect']>();
  if (!showCamera || (photo && enableOverlay)) return <TakenPicture {...props} />;

  const drum = { isActive, title, percentage, setPercentage, snapAndDryConfiguration: props.snapAndDryConfiguration };
  return (
    <View style={styles.whole}>
      <LiveCamera ref={cameraRef} flashMode={typeFlash?.[indexTypeFlash]?.mode} setHasCamera={props.setHasCamera} />
      {innerElement}
      {enableOverlay && !isWithoutCamera && (
        <View
          style={styles.overlay}
          onLayout={({ nativeEvent: { layout } }) => setRect({ w: layout.width, h: layout.height })}
        >
          {rect && <ScanGuide overlayType={overlayType} rect={rect} {...drum} />}
        </View>
      )}
      {onSelectArea && !isWithoutCamera && <DragRectangle onSelect={onSelectArea} />}
    </View>
  );
}

const styles = StyleSheet.create({
  whole: { flex: 1, width: '100%', height: '100%' },
  overlay: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
});
