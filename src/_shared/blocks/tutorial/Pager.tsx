import { useEffect, useRef, useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type ScrollViewInstance, type StyleProp, type ViewStyle } from 'react-native';
import { useIsRightToLeft } from '@/_shared/design-system/components/useIsRightToLeft';

interface PagerProps {
  pages: readonly ReactNode[];
  selectedIndex: number;
  /** The person has swiped to another page. */
  onSelect: (index: number) => void;
  style?: StyleProp<ViewStyle>;
}

/** Pages to swipe through. The pager is as high as its highest page, so that the content below doesn't move. */
export function Pager({ pages, selectedIndex, onSelect, style }: PagerProps) {
  const [width, setWidth] = useState(0);
  const direction = useIsRightToLeft() ? 'rtl' : 'ltr';
  const row = useRef<ScrollViewInstance>(null);
  const inFront = useRef(0);

  useEffect(() => {
    if (inFront.current !== selectedIndex) row.current?.scrollTo({ x: selectedIndex * width });
  }, [selectedIndex, width]);

  const follow = (offset: number) => {
    const page = Math.min(Math.round(Math.max(0, offset) / width), pages.length - 1);
    if (!width || page === inFront.current) return;
    // After quick presses it still passes the pages before the chosen one.
    const isOnTheWay = Math.abs(selectedIndex - page) < Math.abs(selectedIndex - inFront.current);
    inFront.current = page;
    if (!isOnTheWay) onSelect(page);
  };

  return (
    <ScrollView
      ref={row}
      horizontal
      pagingEnabled
      tabIndex={pages.length > 1 ? 0 : undefined}
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={32}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      // After a rotation or resize the scroll position would be between two pages.
      onContentSizeChange={() => row.current?.scrollTo({ x: selectedIndex * width, animated: false })}
      onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.x)}
      // Always left to right, since the scroll offsets are.
      style={[{ direction: 'ltr' }, style]}
    >
      {width > 0 &&
        pages.map((page, index) => (
          // oxlint-disable-next-line react/no-array-index-key -- a page is its place
          <View key={index} aria-hidden={index !== selectedIndex} style={[styles.page, { width, direction }]}>
            {page}
          </View>
        ))}
    </ScrollView>
  );
}

// In a browser each page has a wrapper, which it has to fill to be as high as the others.
const styles = StyleSheet.create({ page: { flexGrow: 1 } });
