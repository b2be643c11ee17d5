import { View } from 'react-native';
import { lazyPart } from '@/_shared/design-system/components/lazyPart';
import type { CarouselProps } from './CarouselProps';

const Carousel = lazyPart<CarouselProps<never>>(
  'CarouselViewReanimated',
  async () => (await import('./Carousel')).Carousel,
  ({ width, height, style }) => <View style={[{ width, height }, style]} />,
);

/** A carousel with one current page. Its animations and those of the dots run on the UI thread. */
export const CarouselViewReanimated = <Item,>(props: CarouselProps<Item>) => (
  <Carousel {...(props as unknown as CarouselProps<never>)} />
);
