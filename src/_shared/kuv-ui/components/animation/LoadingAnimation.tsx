import loading from '@/generated/animations/loading.json';
import { OwnAnimation } from './OwnAnimation';
import type { AnimationData } from './model/AnimationData';

/** The sign of the app, with its light on the way round. */
export const LoadingAnimation = () => (
  <OwnAnimation autoPlay loop isEssential source={loading as AnimationData} style={{ width: 112, height: 112 }} />
);
