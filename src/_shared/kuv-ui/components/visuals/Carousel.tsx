import { useImperativeHandle, useRef } from 'react';
import { StyleSheet, useWindowDimensions, View, type FlatList } from 'react-native';
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { CarouselPage } from './CarouselPage';
import type { CarouselHandle, CarouselProps } from './CarouselProps';
import { PaginationItem } from './PaginationItem';

/** Between the pages, where parallax brings them together. */
const GAP = 8;

export function Carousel<Item>(props: CarouselProps<Item>) {
  const { data, renderItem, mode, modeConfig = {}, paginated = false, onSnapToItem, enabled = true, style } = props;
  const { vertical = false, ref, carouselRef = ref, accessibilityLabel } = props;
  const window = useWindowDimensions();
  const { width = window.width, itemWidth = width, height, itemHeight = height } = props;

  const step = (vertical ? itemHeight : itemWidth) || width;
  const { parallaxScrollingScale: current = 1, parallaxScrollingOffset: offset = 0 } = modeConfig;
  const { parallaxAdjacentItemScale: beside = current * current } = modeConfig;
  const isParallax = mode === 'parallax';
  const room = step * (1 - (current + beside) / 2) - GAP;
  const pull = isParallax ? Math.max(0, Math.min(offset, room)) : 0;
  const last = Math.max(0, data.length - 1);

  const list = useRef<FlatList<Item>>(null);
  const progress = useSharedValue(0);
  const front = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler({
    onScroll: ({ contentOffset }) => {
      const place = (vertical ? contentOffset.y : contentOffset.x) / step;
      const page = Math.max(0, Math.min(Math.round(place), last));
      progress.set(place);
      if (page === front.get()) return;
      front.set(page);
      if (onSnapToItem) scheduleOnRN(onSnapToItem, page);
    },
  });

  useImperativeHandle(carouselRef, (): CarouselHandle => {
    const getCurrentIndex = () => front.get();
    const scrollTo: CarouselHandle['scrollTo'] = ({ index, animated = true }) =>
      list.current?.scrollToOffset({ offset: Math.max(0, Math.min(index, last)) * step, animated });
    return {
      getCurrentIndex,
      scrollTo,
      next: () => scrollTo({ index: getCurrentIndex() + 1 }),
      prev: () => scrollTo({ index: getCurrentIndex() - 1 }),
    };
  });

  const page = vertical ? { width: itemWidth, height: step } : { width: itemWidth, height: itemHeight };
  const side = vertical ? 0 : Math.max(0, (width - itemWidth) / 2);
  return (
    <View style={style}>
      <Animated.FlatList
        ref={list}
        horizontal={!vertical}
        data={data}
        renderItem={({ item, index }) => (
          <CarouselPage
            index={index}
            progress={progress}
            scales={isParallax ? [current, beside] : [1, 1]}
            pull={pull}
            vertical={vertical}
            style={page}
          >
            {renderItem({ item, index })}
          </CarouselPage>
        )}
        keyExtractor={(_, index) => String(index)}
        getItemLayout={(_, index) => ({ length: step, offset: side + step * index, index })}
        initialNumToRender={3}
        windowSize={5}
        scrollEnabled={enabled}
        snapToInterval={step}
        disableIntervalMomentum
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={onScroll}
        accessibilityLabel={accessibilityLabel}
        style={{ width, height }}
        contentContainerStyle={{ paddingHorizontal: side }}
      />
      {paginated && data.length > 1 && (
        <View style={styles.dots}>
          {data.map((_, index) => (
            // oxlint-disable-next-line react/no-array-index-key -- a dot is its place
            <PaginationItem key={index} index={index} length={data.length} progressValue={progress} />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  dots: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', paddingTop: 8 },
});
