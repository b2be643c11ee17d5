/*
 * Lays out a help tutorial as a carousel of cards in a page frame, with one large button and a
 * link that names the next step. The parent owns the current index. Both controls only tell the
 * carousel to move; it reports the slide it stops at through `onIndexChange`, and the new index
 * then changes the button and the link. On the last slide the large button calls `onDone` instead.
 */
import { useRef, useState, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { LinkButton } from '@/_shared/design-system/components/button/LinkButton';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { SectionTitle } from '@/_shared/design-system/components/SectionTitle';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import type { CarouselHandle } from '@/_shared/kuv-ui/components/carousel/CarouselProps';
import { CarouselViewReanimated } from '@/_shared/kuv-ui/components/carousel/CarouselViewReanimated';
import { getTranslatedText, translate } from '@/app/core/translate';
import { contentPicture } from '@/media/pictures/model/contentPicture';
import type { HelpSlide } from '../model/HelpFlow';

interface TroubleshootingPageProps {
  title: string;
  /**
   * Left out of the page if undefined or empty.
   */
  description?: string;
  slides: readonly HelpSlide[];
  /** The current slide's index. */
  index: number;
  /**
   * The parent must store this and pass it back as `index`; otherwise the button's label and
   * action stay those of the old slide.
   */
  onIndexChange: (index: number) => void;
  nextLabel: string;
  doneLabel: string;
  /** The button on the last slide. */
  onDone: () => void;
  /** Below the steps. */
  children?: ReactNode;
}

/**
 * Defined outside the component, so the carousel gets the same function at each render. Title and
 * description go through the translation here, since a slide may carry keys.
 */
const renderSlide = ({ item: { title, description, image } }: { item: HelpSlide }) => (
  <View style={styles.card}>
    <Picture source={contentPicture('hint', image)} height={210} />
    <Box padding={16} gap={4} minHeight={148}>
      <Typography variant="title_xs" headingLevel={3}>
        {getTranslatedText(title)}
      </Typography>
      <Typography variant="body_md_regular">{getTranslatedText(description)}</Typography>
    </Box>
  </View>
);

/** Illustrated steps, one at a time. It's turned by the large button as well as by a swipe. */
export function TroubleshootingPage(props: TroubleshootingPageProps) {
  const { title, description, slides, index, onIndexChange, nextLabel, doneLabel, onDone, children } = props;
  const carousel = useRef<CarouselHandle>(null);
  // Zero until the first layout. The carousel needs a width in numbers, so it's mounted only once
  // the container has been measured.
  const [width, setWidth] = useState(0);
  // Undefined on the last slide: with three slides and index 2, `slides[3]` doesn't exist, so the
  // button shows `doneLabel` and calls `onDone`. An empty list has the same result at index 0.
  const following = slides[index + 1];
  // Doesn't touch the index itself. Before the carousel is mounted the ref is null and a press
  // does nothing.
  const next = () => carousel.current?.next();

  return (
    <PageFrame
      buttons={{
        buttonPrimary: {
          label: following ? nextLabel : doneLabel,
          onPress: following ? next : onDone,
          testID: 'help-next',
        },
      }}
    >
      <Box gap={4}>
        <SectionTitle>{title}</SectionTitle>
        {!!description && <Typography variant="body_md_regular">{description}</Typography>}
      </Box>
      <Box gap={8}>
        <View style={styles.slides} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
          {width > 0 && (
            <CarouselViewReanimated
              carouselRef={carousel}
              data={slides}
              renderItem={renderSlide}
              width={width}
              loop={false}
              paginated
              onSnapToItem={onIndexChange}
              accessibilityLabel={title}
            />
          )}
        </View>
        <Box alignItems="center" minHeight={44}>
          {following && (
            <LinkButton
              label={
                <Text style={styles.underlined}>
                  {translate('APPLIANCE_HELP.NEXT_STEP', { step: getTranslatedText(following.title) })}
                </Text>
              }
              onPress={next}
            />
          )}
        </Box>
        {children}
      </Box>
    </PageFrame>
  );
}

// Each card has the page's margins; the gap to the next card is outside the visible area.
const styles = StyleSheet.create({
  slides: { marginHorizontal: -4 },
  underlined: { textDecorationLine: 'underline' },
  card: { flexGrow: 1, marginHorizontal: 4, borderRadius: 16, overflow: 'hidden', backgroundColor: colors.solidWhite },
});
