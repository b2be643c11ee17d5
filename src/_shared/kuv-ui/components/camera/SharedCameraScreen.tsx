/*
 * Decides what a camera feature shows: an empty area while permission or camera is still unknown,
 * the permission page if access is missing, or else the picture area with the feature's controls
 * below it. The live camera reports through `setHasCamera` whether there is one, and that answer
 * changes the message, its place and the guide. Whether a picture is being taken or was taken
 * comes from the parent, in `showCamera` and `photo`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { usePermission } from '@/app/frame/permissions/usePermission';
import { configSlice } from '@/services/configuration/state/configSlice';
import { LoaderContainer } from '../loader/LoaderContainer';
import { OverlayType } from '../scan/model/OverlayType';
import type { SnapAndDryOverlayProps } from '../scan/SnapAndDryOverlay';
import { AppearingText } from './AppearingText';
import { CameraElement, type CameraElementProps } from './CameraElement';
import { CameraMessage } from './CameraMessage';
import { CameraPermissionScreen } from './CameraPermissionScreen';
import { useHasCamera } from './useHasCamera';

/**
 * The four props left out are supplied by this screen itself, so that features can't set them.
 */
type Inner = Omit<CameraElementProps, 'isActive' | 'snapAndDryConfiguration' | 'isWithoutCamera' | 'setHasCamera'>;

interface SharedCameraScreenProps extends Inner {
  /** An instruction over the live preview. */
  centeredMessage?: string;
  /** Above the picture. */
  title?: string;
  description?: string;
  contentStyle?: StyleProp<ViewStyle>;
  /** Of the message. */
  infoStyle?: StyleProp<ViewStyle>;
  /** The screen is inside a tab, so it needs space for the tab bar. */
  inTab?: boolean;
  /** The picture leaves room at its sides, for a bottle. */
  labelWineBottle?: boolean;
  /**
   * Shows the loader around the picture and hides the message meanwhile; the children stay, so a
   * feature has to hide its own controls.
   */
  loader?: boolean;
  isActiveSnapAndDry?: boolean;
  /** The feature's controls. */
  children?: ReactNode;
}

/**
 * `noMargin` is last in the style array, so for these types it overrides the top margin of 10 or
 * 15.
 */
const withoutMargin = new Set<OverlayType>(['SNAP_AND_WASH', 'GARMENT_SCAN', 'LABEL_SCAN']);
/** These guides write at the top of the picture themselves. */
const withOwnTitle = new Set<OverlayType>(['SNAP_AND_WASH', 'SNAP_AND_DRY']);

/**
 * The camera of all features that take a picture: it requests the permission, shows the guide, and then the picture.
 * Without a camera, `takePicture` lets the person pick a file.
 */
export function SharedCameraScreen(props: SharedCameraScreenProps) {
  const { overlayType, showCamera, photo, centeredMessage, title, description, loader = false } = props;
  // `element` lacks only the names on this line. Those read on the line above, such as `photo`,
  // `showCamera` and `overlayType`, are still in it, and `CameraElement` relies on that.
  const { contentStyle, infoStyle, inTab, labelWineBottle, isActiveSnapAndDry, children, ...element } = props;
  const { state: cameraPermission } = usePermission('camera');
  const [hasCamera, setHasCamera] = useHasCamera();
  const snapAndDryConfiguration = useAppSelector(configSlice.selectors.getSnapAndDryConfiguration);

  const isReceipt = overlayType === OverlayType.RECEIPT_SCAN;
  // Without a camera no permission is needed, as a file can be picked instead. The comparison with
  // false is deliberate: undefined means not yet known.
  const isAllowed = cameraPermission === 'granted' || hasCamera === false;
  // The notice of a missing camera takes precedence over the feature's own instruction.
  const message = hasCamera === false ? translate('KUV_UI.CAMERA.MISSING') : centeredMessage;

  // Waiting here keeps the permission page from flashing up before the answers are in. It has the
  // same background and `contentStyle` as the final screen. All hooks are called above this line,
  // since the returns below are conditional.
  if (hasCamera === undefined || cameraPermission === undefined) return <View style={[styles.content, contentStyle]} />;
  if (!isAllowed) {
    return (
      <View style={[styles.content, contentStyle]}>
        <CameraPermissionScreen headerVisible={false} />
      </View>
    );
  }
  // A message is shown only until there is a photo. It sits in the middle without a camera, at the
  // foot if the guide writes at the top itself, and otherwise at the top.
  return (
    <View style={[styles.content, contentStyle]}>
      {!!(title || description) && (
        <View style={styles.texts}>
          {!!title && <AppearingText style={styles.title}>{title}</AppearingText>}
          {!!description && <AppearingText style={styles.description}>{description}</AppearingText>}
        </View>
      )}
      <View
        style={[
          styles.containerCameraImage,
          labelWineBottle && styles.wineContainerCameraImage,
          isReceipt && !showCamera ? styles.margin15 : styles.margin10,
          withoutMargin.has(overlayType) && styles.noMargin,
        ]}
      >
        {!!message && !photo && !loader && (
          <CameraMessage
            message={message}
            place={!hasCamera ? 'middle' : withOwnTitle.has(overlayType) ? 'foot' : 'top'}
            style={[inTab && styles.inTab, infoStyle]}
          />
        )}
        <LoaderContainer loading={loader} style={styles.loader}>
          <CameraElement
            {...element}
            title={title}
            isActive={isActiveSnapAndDry}
            snapAndDryConfiguration={snapAndDryConfiguration as SnapAndDryOverlayProps['snapAndDryConfiguration']}
            isWithoutCamera={!hasCamera}
            setHasCamera={setHasCamera}
          />
        </LoaderContainer>
      </View>
      <View style={styles.childrenContainer}>{children}</View>
    </View>
  );
}

/**
 * `overflow: 'hidden'` on the picture area clips the preview to the rounded corners used for
 * bottles. `inTab` gives the message a bottom margin of 64, which matters when it stands at the
 * foot.
 */
const styles = StyleSheet.create({
  content: { flex: 1, backgroundColor: colors.pampas },
  texts: { gap: 4, padding: 16, paddingBottom: 0 },
  title: { fontWeight: 'bold', textAlign: 'center' },
  description: { textAlign: 'center' },
  containerCameraImage: { flex: 1, overflow: 'hidden', backgroundColor: colors.solidBlack },
  wineContainerCameraImage: { marginHorizontal: 40, borderRadius: 12 },
  margin10: { marginTop: 10 },
  margin15: { marginTop: 15 },
  noMargin: { marginTop: 0 },
  inTab: { marginBottom: 64 },
  loader: { flex: 1 },
  childrenContainer: { gap: 8, paddingVertical: 8 },
});
