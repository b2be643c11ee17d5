/*
 * Picks one of three views for a wine: an empty space while the packaged pictures are loading, a
 * drawn bottle, or the picture itself. A packaged picture is looked up by name, and other
 * addresses are loaded as a URI.
 */
import { useState } from 'react';
import { Image, View } from 'react-native';
import { packagedName } from '@/media/pictures/model/contentPicture';
import { usePackagedPictures } from '@/media/pictures/usePackagedPictures';
import type { WineBottle } from '@/services/model/records/wineRecords';
import { Bottle } from './Bottle';

interface WineBottleImageProps extends Partial<Pick<WineBottle, 'image' | 'type'>> {
  height?: number;
}

/** A wine's picture. If there is none or it can't be loaded, a bottle in the colour of its type. */
export function WineBottleImage({ image = '', type, height = 120 }: WineBottleImageProps) {
  // The address that failed rather than a flag, so that a different image gets its own attempt.
  const [failed, setFailed] = useState<string>();
  const name = packagedName(image);
  const packaged = usePackagedPictures(Boolean(name));
  const source = name ? packaged?.[name] : { uri: image };
  const size = { width: height / 2, height };

  // Keeps the picture's space, so that the layout doesn't jump and no drawn bottle flashes up
  // first.
  if (name && !packaged) return <View style={size} />;
  if (!image || image === failed || !source) return <Bottle type={type} height={height} />;
  return <Image source={source} resizeMode="contain" onError={() => setFailed(image)} style={size} />;
}
