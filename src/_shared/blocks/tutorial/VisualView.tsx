/*
 * Chooses what to draw for a `Visual` and is shared by the tutorial's pages and the walkthrough's
 * steps. Both ask `hasVisual` first, so that a page without a visual gets no empty frame.
 */
import { StyleSheet, type ImageResizeMode } from 'react-native';
import { Illustration } from '@/_shared/design-system/components/icon/Illustration';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { CachedLottieView } from '@/_shared/kuv-ui/components/animation/CachedLottieView';
import { contentPicture } from '@/media/pictures/model/contentPicture';
import type { Visual } from './model/TutorialPage';

/**
 * A `lottieImage` without a `uri` doesn't count.
 */
export const hasVisual = ({ lottieImage, imageUri, ownPicture, illustrationName }: Visual) =>
  Boolean(lottieImage?.uri || imageUri || ownPicture || illustrationName);

/** Fills its parent with the animation or the picture of a step. */
export function VisualView({ visual, resizeMode }: { visual: Visual; resizeMode?: ImageResizeMode }) {
  // An illustration wins over everything else. With `fromImageUri`, the address in `lottieImage`
  // is loaded as a picture and `imageUri` is ignored. Otherwise an animation gets the picture from
  // `imageUri` as its `still`.
  const { lottieImage, fromImageUri, imageUri, ownPicture, illustrationName } = visual;
  if (illustrationName) return <Illustration name={illustrationName} size="lg" />;

  const address = fromImageUri ? lottieImage?.uri : imageUri;
  const source = { ...contentPicture('tutorial', address), ...(ownPicture && { fallback: ownPicture }) };
  const picture = <Picture source={source} resizeMode={resizeMode} borderRadiusKey="kuv_sem_border_radius_lg" />;
  if (!lottieImage?.uri || fromImageUri) return picture;
  return <CachedLottieView source={{ uri: lottieImage.uri }} autoPlay still={picture} style={styles.animation} />;
}

const styles = StyleSheet.create({ animation: { width: '100%', height: '100%' } });
