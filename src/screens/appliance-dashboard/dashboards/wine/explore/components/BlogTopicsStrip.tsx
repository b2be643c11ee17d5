import { StyleSheet, View } from 'react-native';
import { DSScrollView } from '@/_shared/design-system/components/DSScrollView';
import { colors } from '@/_shared/design-system/model/legacyTheme';
import { ButtonTextPill } from '@/_shared/kuv-ui/components/text-buttons/ButtonTextPill';
import type { TopicFilter } from '@/screens/content/articles/model/contentRecords';

interface BlogTopicsStripProps {
  data: readonly TopicFilter[];
  onXPress: (topic: TopicFilter) => void;
}

/** The topics to which the articles are narrowed, each of which can be taken away. */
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

const styles = StyleSheet.create({
  band: { marginHorizontal: -16, backgroundColor: colors.solidWhite },
  // Below the filter button, which has led to these topics.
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
