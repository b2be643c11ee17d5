/*
 * Shows pages in a scroll view that snaps by one step per page, and simulates endlessness with a
 * long but finite row in which the data repeat. A place counts pages from the middle of that row
 * and can be negative; an index points into the data. Scrolling sets the position on the UI
 * thread, where pages and dots follow it, and only a change of the nearest place reaches React,
 * which then renders other pages and calls `onSnapToItem`. `goTo` works the other way, from a
 * place to a scroll offset.
 */
import { useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View, type ScrollViewInstance, type ViewStyle } from 'react-native';
import Animated, { useAnimatedScrollHandler, useDerivedValue, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useIsRightToLeft } from '@/_shared/design-system/components/useIsRightToLeft';
import { CarouselPage } from './CarouselPage';
import type { CarouselHandle, CarouselProps } from './CarouselProps';
import { PaginationItem } from './PaginationItem';

/** The gap between the pages, which parallax reduces. */
const GAP = 8;
/** The number of repetitions in each direction that simulate an endless carousel. */
const REACH = 50;

/** The page at a position of the endless row; 0 if there are no pages. */
const pageAt = (place: number, length: number) => {
  'worklet';
  // The remainder of a negative number is negative, hence the second round: place -1 of 5 pages
  // gives -1, then 4.
  return length > 0 ? ((place % length) + length) % length : 0;
};

/**
 * With three or more pages the carousel is endless. Only the pages around the current one are rendered, so that none is
 * mounted twice.
 */
export function Carousel<Item>(props: CarouselProps<Item>) {
  const { data, renderItem, mode, modeConfig = {}, paginated = false, onSnapToItem, enabled = true, style } = props;
  const { loop = true, vertical = false, ref, carouselRef = ref, accessibilityLabel } = props;
  const window = useWindowDimensions();
  const width = props.width ?? window.width;
  const { itemWidth = width, height, itemHeight = height } = props;

  // Offsets are divided by the step, so a vertical carousel without a height falls back to the
  // width.
  const step = (vertical ? itemHeight : itemWidth) || width;
  const { parallaxScrollingScale: current = 1, parallaxScrollingOffset: offset = 0 } = modeConfig;
  const beside = modeConfig.parallaxAdjacentItemScale ?? current * current;
  const isParallax = mode === 'parallax';
  // The most that a neighbour can move before the gap falls below `GAP`. With a step of 300 and
  // scales of 0.9 and 0.81, scaling frees 300 * 0.145 = 43.5, which leaves 35.5.
  const room = step * (1 - (current + beside) / 2) - GAP;
  const pull = isParallax ? Math.max(0, Math.min(offset, room)) : 0;

  const { length } = data;
  // Five items give places from -50 to 50, 101 in all. Without a loop the places are the indexes
  // themselves, from 0.
  const reach = loop && length > 2 ? Math.max(REACH, length) : 0;
  const lastPlace = reach || Math.max(0, length - 1);

  const list = useRef<ScrollViewInstance>(null);
  const [place, setPlace] = useState(0);
  const progress = useSharedValue(0);
  const dots = useDerivedValue(() => pageAt(progress.get(), length));
  // The nearest place as the UI thread knows it. `place` is its copy in React and follows a little
  // later.
  const front = useSharedValue(0);
  const arrive = (newPlace: number) => {
    setPlace(newPlace);
    onSnapToItem?.(pageAt(newPlace, length));
  };
  const onScroll = useAnimatedScrollHandler({
    onScroll: ({ contentOffset }) => {
      // Place 0 lies at `reach * step`. With a reach of 50 and a step of 300, an offset of 15150
      // is position 0.5.
      const position = (vertical ? contentOffset.y : contentOffset.x) / step - reach;
      // Scrolling past an end, as in a bounce, must not yield a place that the row doesn't have.
      const newPlace = Math.max(-reach, Math.min(Math.round(position), lastPlace));
      progress.set(position);
      // Scroll events come many times per page; without this check each would call `onSnapToItem`
      // and set state.
      if (newPlace === front.get()) return;
      front.set(newPlace);
      scheduleOnRN(arrive, newPlace);
    },
  });

  const goTo = (newPlace: number, animated = true) => {
    const target = (reach + Math.max(-reach, Math.min(newPlace, lastPlace))) * step;
    list.current?.scrollTo({ x: vertical ? 0 : target, y: vertical ? target : 0, animated });
  };
  // Jumps without animation to the same item in the first round after the middle: place 7 of 5
  // pages becomes 2. A new step or length moves the places to other offsets, so the old offset
  // would show something else.
  const stay = () => goTo(Math.min(pageAt(front.get(), length), Math.max(0, length - 1)), false);
  // oxlint-disable-next-line react/exhaustive-deps -- only where the pages lie counts
  useLayoutEffect(stay, [length, step]);

  useImperativeHandle(carouselRef, (): CarouselHandle => ({ next: () => goTo(front.get() + 1) }));

  // The rendered window of `2 * around + 1` places must not exceed the number of items, or one
  // would be mounted twice: 3 or 4 items allow one page on each side, 5 allow two.
  const around = reach ? Math.min(2, Math.floor((length - 1) / 2)) : 2;
  // Without data `reach + lastPlace + 1` would still be 1, so the empty row needs its own case.
  const places = Array.from({ length: length > 0 ? reach + lastPlace + 1 : 0 }, (_, index) => index - reach);

  const page = vertical ? { width: itemWidth, height: step } : { width: itemWidth, height: itemHeight };
  // Padding that centres the first and last page too: pages of 300 in a width of 400 get 50 on
  // each side.
  const side = vertical ? 0 : Math.max(0, (width - itemWidth) / 2);
  const direction = useIsRightToLeft() ? 'rtl' : 'ltr';
  return (
    <View style={style}>
      <Animated.ScrollView
        ref={list}
        horizontal={!vertical}
        scrollEnabled={enabled}
        tabIndex={0}
        snapToInterval={step}
        disableIntervalMomentum
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={onScroll}
        onLayout={stay}
        contentOffset={vertical ? { x: 0, y: reach * step } : { x: reach * step, y: 0 }}
        accessibilityLabel={accessibilityLabel}
        style={[{ width, height }, vertical ? column : row]}
        contentContainerStyle={{ paddingHorizontal: side }}
      >
        {places.map((at) => {
          const index = pageAt(at, length);
          const item = data[index] as Item;
          // Distant places keep an empty box of the same size, since the offsets count on every
          // place taking up its room.
          if (Math.abs(at - place) > around) return <View key={at} style={[page, styles.stop]} />;
          return (
            <View key={at} style={[page, styles.stop, { direction }]}>
              <CarouselPage
                index={at}
                progress={progress}
                scales={isParallax ? [current, beside] : [1, 1]}
                pull={pull}
                vertical={vertical}
                style={page}
              >
                {renderItem({ item, index })}
              </CarouselPage>
            </View>
          );
        })}
      </Animated.ScrollView>
      {paginated && length > 1 && (
        <View style={styles.dots}>
          {data.map((_, index) => (
            // oxlint-disable-next-line react/no-array-index-key -- a dot is its place
            <PaginationItem key={index} index={index} length={length} progressValue={dots} />
          ))}
        </View>
      )}
    </View>
  );
}

// Always left to right, as the offsets are. The snap type is for browsers.
const row = { direction: 'ltr', scrollSnapType: 'x mandatory' } as ViewStyle;
const column = { direction: 'ltr', scrollSnapType: 'y mandatory' } as ViewStyle;

const styles = StyleSheet.create({
  stop: { flexShrink: 0, scrollSnapAlign: 'center' } as ViewStyle,
  dots: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', paddingTop: 8 },
});
