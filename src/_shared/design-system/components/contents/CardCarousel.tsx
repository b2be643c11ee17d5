import { useState, type ReactNode } from 'react';
import { FlatList, StyleSheet, useWindowDimensions, View } from 'react-native';
import { EditorialSkeleton } from '../cards/EditorialSkeleton';
import { useDesignSystem } from '../DesignSystemProvider';
import { Heading } from '../page/Heading';
import { PageControls } from './PageControls';

interface CardCarouselProps<Entry> {
  title?: string;
  /** Opens the list of all entries. */
  button?: { label: string; onPress: () => void; isDisabled?: boolean };
  data: readonly Entry[];
  renderItem: (entry: Entry, index: number, cardWidth: number) => ReactNode;
  /** The width of a card. By default a part of the next card is visible. */
  width?: number;
  isLoading?: boolean;
  showPageControls?: boolean;
}

/** A titled row of cards. It extends to both edges of the page, and snaps to a card. */
export function CardCarousel<Entry>(props: CardCarouselProps<Entry>) {
  const { title, button, data, renderItem, isLoading = false, showPageControls = false } = props;
  const { grid, spacing } = useDesignSystem().semanticTkn;
  const margin = grid.kuv_sem_grid_columns_margin;
  const gap = spacing.kuv_sem_spacing_sm;
  const window = useWindowDimensions();
  const width = props.width ?? Math.min(window.width - 4 * margin, 328);
  const step = width + gap;

  const [current, setCurrent] = useState(0);
  // The vertical padding leaves space for the focus ring of a card.
  const list = { marginHorizontal: -margin, marginBottom: -gap };
  const content = { gap, paddingHorizontal: margin, paddingVertical: gap };
  return (
    <View>
      {!!title && <Heading title={title} link={button} bold />}
      {isLoading ? (
        <View style={[styles.placeholders, list, content]}>
          <EditorialSkeleton width={width} image title description />
          <EditorialSkeleton width={width} image title description />
        </View>
      ) : (
        <FlatList
          horizontal
          data={data}
          renderItem={({ item, index }) => <View style={{ width, flexGrow: 1 }}>{renderItem(item, index, width)}</View>}
          keyExtractor={(_, index) => String(index)}
          getItemLayout={(_, index) => ({ length: step, offset: margin + step * index, index })}
          initialNumToRender={3}
          snapToInterval={step}
          decelerationRate="fast"
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) => {
            // Several cards may be visible at the end of the list: then the last one is the current one. In
            // right-to-left layouts browsers report negative offsets.
            const x = Math.abs(contentOffset.x);
            const isAtEnd = x + layoutMeasurement.width >= contentSize.width - margin - 1;
            setCurrent(isAtEnd ? data.length - 1 : Math.round(x / step));
          }}
          style={list}
          contentContainerStyle={content}
        />
      )}
      {showPageControls && !isLoading && data.length > 1 && (
        <View style={styles.dots}>
          <PageControls total={data.length} current={Math.min(current, data.length - 1)} accessibilityLabel={title} />
        </View>
      )}
    </View>
  );
}

CardCarousel.displayName = 'Carousel.Card';
CardCarousel.isCardCarouselComponent = true;

const styles = StyleSheet.create({
  placeholders: { flexDirection: 'row', overflow: 'hidden' },
  dots: { paddingTop: 12 },
});
