/*
 * Shows pages side by side in a scroll view and keeps track of the one in sight. The scroll
 * position leads: a swipe and the button both move the scroll view, and its events set the current
 * page, from which the title, the button and the page controls follow. On the last page the button
 * calls onDone instead of scrolling.
 */
import { useRef, useState, type ComponentRef } from 'react';
import { ScrollView, View } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { PageControls } from '@/_shared/design-system/components/contents/PageControls';
import { translate } from '@/app/core/translate';
import { IllustratedText, type IllustratedTextProps } from './IllustratedText';
import { ModalPage } from './ModalPage';

interface WalkthroughModalProps {
  /**
   * The titles serve as keys, so they have to differ.
   */
  pages: readonly IllustratedTextProps[];
  /** Of the button that leads on, and of the one on the last page. */
  nextLabel: string;
  doneLabel: string;
  onDone: () => void;
  onClose: () => void;
}

/** Explains something in a few pages, one swipe apart. */
export function WalkthroughModal({ pages, nextLabel, doneLabel, onDone, onClose }: WalkthroughModalProps) {
  // Zero until the first layout. Then each page gets the width of the scroll view, which paging
  // relies on. The scroll handler does nothing while it's zero, since dividing by it gives no
  // page.
  const [width, setWidth] = useState(0);
  const [current, setCurrent] = useState(0);
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  const isLast = current === pages.length - 1;
  // Leaves the current page to the scroll events. With a width of 400 and page 1 in sight it
  // scrolls to 800, and the page turns to 2 at 600, where 1.5 is rounded up.
  const goOn = () => scroll.current?.scrollTo({ x: (current + 1) * width });

  return (
    <ModalPage
      title={pages[current]?.title ?? ''}
      buttons={{ buttonPrimary: { label: isLast ? doneLabel : nextLabel, onPress: isLast ? onDone : goOn } }}
      onClose={onClose}
    >
      <ScrollView
        ref={scroll}
        horizontal
        tabIndex={0}
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={32}
        contentContainerStyle={{ height: '100%', alignItems: 'center' }}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        onScroll={({ nativeEvent }) => width && setCurrent(Math.round(nativeEvent.contentOffset.x / width))}
      >
        {pages.map((page) => (
          <View key={page.title} style={{ width }}>
            <IllustratedText {...page} />
          </View>
        ))}
      </ScrollView>
      <Box paddingVertical={24}>
        <PageControls total={pages.length} current={current} accessibilityLabel={translate('CIAM.PAGES')} />
      </Box>
    </ModalPage>
  );
}

WalkthroughModal.displayName = 'Modals.Walkthrough';
