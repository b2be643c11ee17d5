import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface CarouselHandle {
  next(): void;
}

export interface CarouselProps<Item> {
  data: readonly Item[];
  renderItem: (page: { item: Item; index: number }) => ReactNode;
  /** Of the whole carousel. By default it's as wide as the window. */
  width?: number;
  height?: number;
  /** Of a page, which stands in the middle. */
  itemWidth?: number;
  itemHeight?: number;
  /** Scales the neighbouring pages down and moves them closer. */
  mode?: 'parallax';
  modeConfig?: {
    parallaxScrollingScale?: number;
    parallaxScrollingOffset?: number;
    parallaxAdjacentItemScale?: number;
  };
  /** Shows a dot for each page. */
  paginated?: boolean;
  /** Called with the index of the new current page. */
  onSnapToItem?: (index: number) => void;
  /** False for steps: the carousel isn't endless then. */
  loop?: boolean;
  enabled?: boolean;
  vertical?: boolean;
  ref?: Ref<CarouselHandle>;
  carouselRef?: Ref<CarouselHandle>;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
}
