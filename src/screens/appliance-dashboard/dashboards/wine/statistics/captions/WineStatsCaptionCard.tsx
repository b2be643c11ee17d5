/*
 * Draws one card of the help for the wine statistics: a picture above a list of coloured topics.
 * The picture's name is turned into an address, which then decides the picture's source, its fit
 * and its height, while the items go to TextListItem as translation keys and a colour.
 */
import { StyleSheet, View } from 'react-native';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { useAssetAddress } from '@/_shared/kuv-ui/components/animation/useAssetAddress';
import { translate } from '@/app/core/translate';
import { contentPicture } from '@/media/pictures/model/contentPicture';
import type { captions } from './model/captions';
import { useCardImageHeight } from './useCardImageHeight';

/**
 * Derived from the captions themselves, so a field added to or removed from that list changes this
 * card's props with it.
 */
type Caption = (typeof captions)[number];

const TextListItem = ({ title, description, topicColor }: Caption['items'][number]) => (
  <View style={styles.item}>
    <View style={styles.title}>
      <View style={[styles.dot, { backgroundColor: topicColor }]} />
      <Typography variant="body_md_bold" headingLevel={2} style={styles.text}>
        {translate(title)}
      </Typography>
    </View>
    <Typography variant="body_sm_regular" color={colors.doveGrey}>
      {translate(description)}
    </Typography>
  </View>
);

/** A picture of a section of the statistics, with explanations. */
export function WineStatsCaptionCard({ picture, items }: Caption) {
  // While the address is empty, the picture fills its frame with 'cover' and has the fixed height
  // of 200; with an address it is shown uncropped with 'contain'.
  const address = useAssetAddress('WC', 'WINE_STATS_CAPTION', picture);
  return (
    <CardFrame borderRadius={16}>
      <Picture
        source={contentPicture('wine', address)}
        resizeMode={address ? 'contain' : 'cover'}
        height={useCardImageHeight(address)}
        backgroundColorKey="kuv_sem_color_surface_containerLow"
      />
      <View style={styles.items}>
        {items.map((item) => (
          <TextListItem key={item.title} {...item} />
        ))}
      </View>
    </CardFrame>
  );
}

const styles = StyleSheet.create({
  items: { gap: 16, padding: 16 },
  item: { gap: 4 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  dot: { width: 12, height: 12, borderRadius: 3 },
  text: { flexShrink: 1 },
});
