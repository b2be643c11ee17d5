import { useState } from 'react';
import { Image, StyleSheet, type ImageResizeMode, type ImageURISource } from 'react-native';
import type { IconMonochromeName } from '@/media/icons/model/monochromeIcons';
import { packagedName } from '@/media/pictures/model/contentPicture';
import { usePackagedPictures } from '@/media/pictures/usePackagedPictures';
import { Box, type BoxProps } from '../Box';
import { IconMonochrome } from '../icon/IconMonochrome';

/** A URL, possibly with a fallback URL (`contentPicture`), or a bundled file. */
export type PictureSource = (ImageURISource & { fallback?: string }) | number;

interface PictureProps extends BoxProps {
  source?: PictureSource;
  resizeMode?: ImageResizeMode;
  /** Shown when the picture is missing or can't be loaded. */
  iconMonochromeName?: IconMonochromeName;
}

/** The first URL of a source that hasn't failed, ready to be shown. */
function useShownPicture(source: PictureSource | undefined) {
  const [failed, setFailed] = useState<readonly string[]>([]);
  const addresses = typeof source === 'number' ? [String(source)] : [source?.uri, source?.fallback];
  const untried = addresses.filter((each): each is string => !!each && !failed.includes(each));
  const packaged = usePackagedPictures(!!untried[0] && !!packagedName(untried[0]));

  for (const address of untried) {
    const name = packagedName(address);
    if (name && !packaged) return 'loading';
    const image = name ? packaged?.[name] : source;
    if (image) return { address, image, onError: () => setFailed([...failed, address]) };
  }
  return undefined;
}

/** A picture that fills its frame. After a change of the URL the former picture is never shown. */
export function Picture(props: PictureProps) {
  const { source, resizeMode = 'cover', iconMonochromeName = 'icon.cross.placeholder', ...frame } = props;
  const shown = useShownPicture(source);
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
      {shown && shown !== 'loading' && (
        <Image
          key={shown.address}
          source={shown.image}
          resizeMode={resizeMode}
          onError={shown.onError}
          style={styles.image}
        />
      )}
      {!shown && <IconMonochrome name={iconMonochromeName} size="md" colorKey="kuv_sem_color_onSurface_secondary" />}
    </Box>
  );
}

// The intrinsic size of a bundled file would take precedence over the frame's.
const styles = StyleSheet.create({ image: { position: 'absolute', width: '100%', height: '100%' } });
