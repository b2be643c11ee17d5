import { useIsFocused } from '@react-navigation/native';
import type { ComponentProps, ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box } from '@/_shared/design-system/components/Box';
import { PageBar } from '@/_shared/design-system/components/page/PageBar';
import { CameraCaptureOverlay } from '@/_shared/kuv-ui/components/camera/CameraCaptureOverlay';
import type { CameraOrigin } from '@/_shared/kuv-ui/components/camera/model/featureOf';
import { SharedCameraScreen } from '@/_shared/kuv-ui/components/camera/SharedCameraScreen';
import { useSnapshot, type PreparePicture } from '@/_shared/kuv-ui/components/camera/useSnapshot';
import { NavigationService } from '@/app/core/NavigationService';

interface PhotoScreenProps {
  title: string;
  guide: Omit<ComponentProps<typeof SharedCameraScreen>, 'children'>;
  origin: CameraOrigin;
  /** Called with the photo's path after the person has confirmed it. */
  onPhoto: (imagePath: string) => void;
  /** Processes the photo. By default it's resized. */
  prepare?: PreparePicture;
  /** Rendered between the camera's picture and the shutter button. */
  children?: ReactNode;
  /** A way to continue without a photo. It's also shown if the camera permission was denied. */
  foot?: ReactNode;
}

/** Takes one photo. The camera is off while another page is on top. */
export function PhotoScreen({ title, guide, origin, onPhoto, prepare, children, foot }: PhotoScreenProps) {
  const { photo, camera, controls } = useSnapshot(prepare);
  const { bottom } = useSafeAreaInsets();
  const isFocused = useIsFocused();
  return (
    <Box flex={1} paddingBottom={bottom} backgroundColorKey="kuv_sem_color_surface_low">
      <PageBar title={title} leftAction={NavigationService.goBack} />
      {isFocused && (
        <SharedCameraScreen {...camera} {...guide} enableOverlay>
          {children}
          {!guide.loader && <CameraCaptureOverlay {...controls} {...origin} onConfirmPicture={() => onPhoto(photo)} />}
        </SharedCameraScreen>
      )}
      {foot && (
        <Box alignItems="center" paddingBottom={12}>
          {foot}
        </Box>
      )}
    </Box>
  );
}
