import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface CarouselHandle {
  next(): void;
  prev(): void;
  scrollTo(target: { index: number; animated?: boolean }): void;
  getCurrentIndex(): number;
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
  /** Pages beside the current one are smaller, and come closer. */
  mode?: 'parallax';
  modeConfig?: {
    parallaxScrollingScale?: number;
    parallaxScrollingOffset?: number;
    parallaxAdjacentItemScale?: number;
  };
  /** Shows a dot for each page. */
  paginated?: boolean;
  /** Gets the page that has come to the front. */
  onSnapToItem?: (index: number) => void;
  /** False for steps, which have a first and a last one. */
  loop?: boolean;
  enabled?: boolean;
  vertical?: boolean;
  ref?: Ref<CarouselHandle>;
  carouselRef?: Ref<CarouselHandle>;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
}
