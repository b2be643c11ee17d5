import { useEffect, useRef, useState, type ReactNode } from 'react';
import { ScrollView, View, type ScrollViewInstance, type StyleProp, type ViewStyle } from 'react-native';
import { useIsRightToLeft } from '@/_shared/design-system/components/useIsRightToLeft';

interface PagerProps {
  pages: readonly ReactNode[];
  selectedIndex: number;
  /** The person has swiped to another page. */
  onSelect: (index: number) => void;
  style?: StyleProp<ViewStyle>;
}

/** Pages one swipe apart, from a first to a last. It's as high as the highest, so what stands below stays in place. */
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
    inFront.current = page;
    onSelect(page);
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
      // A window that is turned or resized would leave the row between two pages.
      onContentSizeChange={() => row.current?.scrollTo({ x: selectedIndex * width, animated: false })}
      onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.x)}
      // The pages go to the right in every language, as offsets do.
      style={[{ direction: 'ltr' }, style]}
    >
      {width > 0 &&
        pages.map((page, index) => (
          // oxlint-disable-next-line react/no-array-index-key -- a page is its place
          <View key={index} aria-hidden={index !== selectedIndex} style={{ width, direction }}>
            {page}
          </View>
        ))}
    </ScrollView>
  );
}
