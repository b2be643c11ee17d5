/*
 * Chooses an appliance's picture in order of preference: a configured asset for one type, then a
 * picture looked up by type, brand and series, then a generic drawing.
 */
import { createElement } from 'react';
import { Image, StyleSheet, type ImageProps } from 'react-native';
import { useAppSelector } from '@/app/core/hooks';
import { getAssetByKey } from '@/app/frame/utils/model/getAssetByKey';
import { ApplianceDrawing } from '@/media/appliances/ApplianceDrawing';
import { appliancePictureOf } from '@/media/icons/appliancePictures';
import { configSlice } from '@/services/configuration/state/configSlice';

interface ApplianceIconProps {
  type?: string;
  brand?: string;
  seriesVersion?: string;
  size: number;
}

/**
 * The props are spread first, so a caller's own `resizeMode` or `style` has no effect.
 */
export const IconImage = (props: ImageProps) => <Image {...props} resizeMode="contain" style={styles.image} />;

/** The brand's picture of an appliance, or the generic drawing for types without one. */
export function ApplianceIcon({ type, brand, seriesVersion, size }: ApplianceIconProps) {
  const assets = useAppSelector(configSlice.selectors.getAssets);
  const cabinet = getAssetByKey('GLOBAL.GENERALS.NURSINGCABINET', assets)?.assetPath;
  // While the configuration has no path for it, this type goes on to the lookup below. The image
  // doesn't follow `size`: its style makes it 88 by 88.
  if (type === 'NC' && cabinet) return <IconImage source={{ uri: cabinet }} />;
  const picture = appliancePictureOf(type, brand, undefined, seriesVersion);
  return picture ? (
    createElement(picture, { width: size, height: size, viewBox: '0 0 60 60' })
  ) : (
    <ApplianceDrawing type={type} size={size} isStill />
  );
}

const styles = StyleSheet.create({ image: { height: 88, aspectRatio: 1 } });
