import { View } from 'react-native';
import { lazyPart } from '@/_shared/design-system/components/lazyPart';
import type { CarouselProps } from './CarouselProps';

const Carousel = lazyPart<CarouselProps<never>>(
  'CarouselViewReanimated',
  async () => (await import('./Carousel')).Carousel,
  ({ width, height, style }) => <View style={[{ width, height }, style]} />,
);

/** Pages side by side, one at a time in front. They run on the drawing thread, together with the dots under them. */
export const CarouselViewReanimated = <Item,>(props: CarouselProps<Item>) => (
  <Carousel {...(props as unknown as CarouselProps<never>)} />
);
