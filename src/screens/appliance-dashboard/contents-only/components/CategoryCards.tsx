/*
 * Draws a card for each hint category, in the order given, and opens the category's hints on a
 * press. The appliance type comes from the store and only goes along to the hints page; it doesn't
 * filter the cards. An empty list leaves an empty box.
 */
import { StyleSheet } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { ImageCard } from '@/_shared/kuv-ui/components/image-card/ImageCard';
import { useAppSelector } from '@/app/core/hooks';
import { getActiveApplianceType } from '@/appliances/state/activeAppliance';
import { contentPicture } from '@/media/pictures/model/contentPicture';
import type { HintCategory } from '@/services/model/records/Hint';
import { openHints } from './openHints';

/** Categories of hints, one below the other. */
export function CategoryCards({ categories }: { categories: readonly HintCategory[] }) {
  const type = useAppSelector(getActiveApplianceType);
  // The code is the key, so it must be unique within the list.
  return (
    <Box gap={12}>
      {categories.map((category) => (
        <ImageCard
          key={category.code}
          item={category}
          placeholder={contentPicture('hint')}
          fullWidth
          imageHeight={140}
          imageGradient={false}
          titleStyle={styles.title}
          hideBottomButtons
          onPress={() => openHints(category, type)}
        />
      ))}
    </Box>
  );
}

const styles = StyleSheet.create({ title: { fontSize: 20, lineHeight: 26 } });
