/*
 * Shows the stored video tutorials as a grid of two columns and opens a video's link on a tap. The
 * list comes from the support slice, and nothing is requested here.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { ImageCard } from '@/_shared/kuv-ui/components/image-card/ImageCard';
import { useAppSelector } from '@/app/core/hooks';
import { openAddress } from '@/app/core/openAddress';
import { translate } from '@/app/core/translate';
import type { VideoTutorial } from '@/services/model/records/supportRecords';
import { supportSlice } from './state/supportSlice';
import { useHelpFirst } from './useHelpFirst';

/**
 * Defined outside the component, so the list gets the same function on every render. A video
 * without a link keeps its card, but a tap on it does nothing.
 */
const renderVideo = ({ item: { title, photo, link } }: { item: VideoTutorial }) => (
  <View style={styles.cell}>
    <ImageCard
      item={{ title, image: photo }}
      fullWidth
      titleNumberLines={2}
      imageGradient={false}
      bottomButtonString="SUPPORT.VIDEO_WATCH"
      textWrapperStyle={styles.title}
      onPress={() => link && void openAddress(link)}
    />
  </View>
);

/** The videos that the support page has loaded. They play outside the app. */
export function VideoTutorialsScreen() {
  const { bottom } = useSafeAreaInsets();
  const videos = useAppSelector(supportSlice.selectors.getVideoTutorials);
  // An empty list counts as missing here, unlike on the guides page. The support page offers
  // videos only when there is at least one.
  useHelpFirst(!!videos?.length);
  // The page's own scrolling is off because the FlatList scrolls, and it can only leave out rows
  // beyond the screen if it isn't nested in another vertical scroller.
  return (
    <PageFrame
      title={translate('SUPPORT.VIDEO_TUTORIALS_TITLE')}
      subtitle={translate('SUPPORT.VIDEO_TUTORIALS_DESCRIPTION')}
      isScrollable={false}
    >
      <FlatList
        data={videos}
        numColumns={2}
        bounces={false}
        keyExtractor={(_, index) => `item_${index}`}
        renderItem={renderVideo}
        style={styles.grid}
        contentContainerStyle={{ paddingBottom: bottom + 16 }}
      />
    </PageFrame>
  );
}

/**
 * Each cell pads by 6, which puts 12 between neighbours. The grid's margin of -6 cancels the
 * padding at the outer edges, so the cards line up with the title.
 */
const HALF_GAP = 6;

const styles = StyleSheet.create({
  grid: { marginHorizontal: -HALF_GAP },
  cell: { width: '50%', padding: HALF_GAP },
  // Room for two lines, so that the cards of a row end together.
  title: { minHeight: 48 },
});
