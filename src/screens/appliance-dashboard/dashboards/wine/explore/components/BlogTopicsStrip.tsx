/*
 * Draws a white band of removable pills that scrolls sideways and reports the pressed topic to its
 * parent, keeping no state itself.
 */
import { StyleSheet, View } from 'react-native';
import { DSScrollView } from '@/_shared/design-system/components/DSScrollView';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { ButtonTextPill } from '@/_shared/kuv-ui/components/text-buttons/ButtonTextPill';
import type { TopicFilter } from '@/screens/content/articles/model/contentRecords';

interface BlogTopicsStripProps {
  /**
   * Pass only chosen topics, because every pill is drawn as selected. Names serve as keys and must
   * differ from each other.
   */
  data: readonly TopicFilter[];
  onXPress: (topic: TopicFilter) => void;
}

/** The topics by which the articles are filtered. Each can be removed. */
export const BlogTopicsStrip = ({ data, onXPress }: BlogTopicsStripProps) => (
  <View style={styles.band}>
    <View style={styles.peak} />
    <DSScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.pills}>
      {data.map((topic) => (
        <ButtonTextPill key={`topic-${topic.name}`} selected onXPress={() => onXPress(topic)}>
          {topic.name}
        </ButtonTextPill>
      ))}
    </DSScrollView>
  </View>
);

/**
 * The arrow is a square of 14 turned by 45 degrees. Its top of -7 puts its centre on the band's
 * upper edge, so half of it stands out, and the shared colour hides the other half.
 */
const styles = StyleSheet.create({
  band: { marginHorizontal: -16, backgroundColor: colors.solidWhite },
  // A small arrow that points to the filter button.
  peak: {
    position: 'absolute',
    top: -7,
    end: 30,
    width: 14,
    height: 14,
    backgroundColor: colors.solidWhite,
    transform: [{ rotate: '45deg' }],
  },
  pills: { gap: 8, paddingHorizontal: 16, paddingVertical: 12 },
});
