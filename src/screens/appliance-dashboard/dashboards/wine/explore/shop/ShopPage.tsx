/*
 * Renders a page of partner shops from content records. A caller first makes a reader with
 * `shopWith`, maps its records to shops and passes them to `ShopPage`, which shows either a status
 * or the rows. Each row hands its shop to `openPartnerSite` when pressed. The children are
 * rendered in both cases, so they stay visible while shops load or fail.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { SkeletonBlock } from '@/_shared/design-system/components/layout/SkeletonBlock';
import { PageFrame, type PageFrameProps } from '@/_shared/design-system/components/page/PageFrame';
import { PageStatus } from '@/_shared/design-system/components/page/PageStatus';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { contentPicture } from '@/media/pictures/model/contentPicture';
import type { ContentRecord } from '@/screens/content/articles/model/contentRecords';
import { openPartnerSite } from '@/screens/content/articles/openPartnerSite';

/**
 * What a row needs from a content record. Just the id and the title are certain to be there.
 */
interface Shop {
  id: string;
  category?: string;
  title: string;
  description?: string;
  image?: string;
  /**
   * Comes from the field whose name was given to `shopWith`.
   */
  partnerSite?: string;
}

/** Reads a shop from its content. Wine and pet shops name the field with their website differently. */
export const shopWith =
  (siteField: string) =>
  (content: ContentRecord): Shop => {
    // A value that isn't a string counts as missing, so a number or an object never reaches a text
    // or picture. An empty string is kept, and so doesn't trigger the fallback from `title` to
    // `titleId`.
    const text = (name: string) => (typeof content[name] === 'string' ? content[name] : undefined);
    return {
      id: content.id,
      category: text('category'),
      title: text('title') ?? content.titleId,
      description: text('description'),
      image: text('image'),
      partnerSite: text(siteField),
    };
  };

/**
 * The retry handler and the empty state are passed on to `PageStatus`, so they have an effect only
 * together with a status.
 */
interface ShopPageProps extends Pick<PageFrameProps, 'title' | 'subtitle' | 'status' | 'onRetry' | 'emptyState'> {
  /**
   * Ignored while `status` is set, even if the list has entries.
   */
  shops: readonly Shop[];
  /** Rendered below the shops. */
  children?: ReactNode;
}

/**
 * The whole row is one link, read out by its title. Category and description are optional, and a
 * long description is cut after two lines.
 */
const ShopRow = ({ shop }: { shop: Shop }) => (
  <CustomPressable
    accessibilityRole="link"
    accessibilityLabel={shop.title}
    onPress={() => openPartnerSite(shop, shop.id)}
    style={styles.row}
    testID={`shop-${shop.id}`}
  >
    <Picture source={contentPicture('offer', shop.image)} width={96} height={96} borderRadius={12} />
    <View style={styles.texts}>
      {/* A space keeps all rows at the same height. */}
      <Typography variant="body_xs_bold" color={colors.veniceBlu}>
        {shop.category ?? ' '}
      </Typography>
      <Typography variant="body_md_bold">{shop.title}</Typography>
      {!!shop.description && (
        <Typography variant="body_sm_regular" color={colors.doveGrey} numberOfLines={2}>
          {shop.description}
        </Typography>
      )}
    </View>
    <IconMonochrome name="icon.common.arrow-outward-right" size="sm" color={colors.veniceBlu} />
  </CustomPressable>
);

/**
 * Built once when the module loads, as it depends on no props. `styles` is defined further down
 * and can't be read yet at that moment, so the gap is written inline. Four blocks of 120 with
 * three gaps of 8 take up 504.
 */
const skeleton = (
  <View style={{ gap: 8 }}>
    {[1, 2, 3, 4].map((row) => (
      <SkeletonBlock key={row} height={120} borderRadius={16} />
    ))}
  </View>
);

/** A list of shops, which open in the browser. The status stands in their place only. */
export const ShopPage = ({ title, subtitle, shops, children, status, ...without }: ShopPageProps) => (
  <PageFrame title={title} subtitle={subtitle}>
    {status ? (
      <PageStatus status={status} skeleton={skeleton} {...without} />
    ) : (
      <View style={styles.list}>
        {shops.map((shop) => (
          <ShopRow key={shop.id} shop={shop} />
        ))}
      </View>
    )}
    {children}
  </PageFrame>
);

/**
 * The components above may use this because they read it when they render, after the module has
 * finished loading.
 */
const styles = StyleSheet.create({
  list: { gap: 8 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 16,
    backgroundColor: colors.solidWhite,
  },
  texts: { flex: 1, gap: 2 },
});
