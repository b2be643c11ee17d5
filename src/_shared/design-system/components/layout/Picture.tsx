import { useState } from 'react';
import { Image, StyleSheet, type ImageURISource } from 'react-native';
import type { IconMonochromeName } from '@/media/icons/model/monochromeIcons';
import { Box, type BoxProps } from '../Box';
import { IconMonochrome } from '../icon/IconMonochrome';

/** An address, or a picture that comes with the app. */
export type PictureSource = ImageURISource | number;

interface PictureProps extends BoxProps {
  source?: PictureSource;
  /** Stands in for a picture that is missing or can't be loaded. */
  iconMonochromeName?: IconMonochromeName;
}

/** A picture that fills its frame. It never shows what was loaded for another address. */
export function Picture({ source, iconMonochromeName = 'icon.cross.placeholder', ...frame }: PictureProps) {
  const address = typeof source === 'number' ? String(source) : source?.uri;
  const [failedAddress, setFailedAddress] = useState('');
  const isShown = source && address && address !== failedAddress;
  return (
    <Box
      width="100%"
      height="100%"
      alignItems="center"
      justifyContent="center"
      overflow="hidden"
      backgroundColorKey="kuv_sem_color_surface_mid"
      {...frame}
    >
      {isShown ? (
        <Image
          key={address}
          source={source}
          resizeMode="cover"
          onError={() => setFailedAddress(address)}
          style={StyleSheet.absoluteFill}
        />
      ) : (
        <IconMonochrome name={iconMonochromeName} size="md" colorKey="kuv_sem_color_onSurface_secondary" />
      )}
    </Box>
  );
}
