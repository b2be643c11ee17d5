/*
 * Draws an article as a pressable row that ends in a chevron; a missing picture or description
 * takes no space.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { contentPicture } from '@/media/pictures/model/contentPicture';

interface EncyclopediaArticleCardProps {
  title: string;
  description?: string;
  /**
   * Not a complete source: `contentPicture` makes one from it.
   */
  image?: string;
  onPress: () => void;
}

/**
 * `memo` compares the props shallowly, `onPress` included, so a row is skipped only if its caller
 * passes the same function again.
 */
export const EncyclopediaArticleCard = memo(function EncyclopediaArticleCard(props: EncyclopediaArticleCardProps) {
  const { title, description, image, onPress } = props;
  // The radius is half the picture's size, 56 / 2 = 28, which makes it round. `!!` turns the texts
  // into booleans, as React Native doesn't accept a bare string outside a `Text`.
  return (
    <CustomPressable onPress={onPress} style={styles.row}>
      {!!image && <Picture source={contentPicture('pet', image)} width={56} height={56} borderRadius={28} />}
      <View style={styles.texts}>
        <Typography variant="body_md_bold">{title}</Typography>
        {!!description && (
          <Typography variant="body_sm_regular" numberOfLines={2}>
            {description}
          </Typography>
        )}
      </View>
      <IconMonochrome name="icon.common.chevron-right" size="sm" />
    </CustomPressable>
  );
});

/**
 * `flex: 1` gives the texts the width that is left between the picture and the chevron, so long
 * ones wrap and don't push the chevron out.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderColor: colors.lightishGrey,
  },
  texts: { flex: 1, gap: 2 },
});
