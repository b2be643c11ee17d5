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
  /** Gets the path of the photo that the person has agreed to. */
  onPhoto: (imagePath: string) => void;
  /** Else it's made small. */
  prepare?: PreparePicture;
  /** Between the picture and the shutter. */
  children?: ReactNode;
  /** The way on without a photo. It stays when the camera is refused. */
  foot?: ReactNode;
}

/** Takes one photo. The camera rests while another page lies above. */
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
          <CameraCaptureOverlay {...controls} {...origin} onConfirmPicture={() => onPhoto(photo)} />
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
