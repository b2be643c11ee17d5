/*
 * Draws one hint as a row that opens. The list's category decides the layout, which in turn
 * decides what stands before the title, how the body is drawn and how the steps look. The row
 * doesn't know which others are open: the list passes `isOpen` and reacts to `onPress`.
 */
import { StyleSheet } from 'react-native';
import { Badges } from '@/_shared/design-system/components/badges/Badges';
import { Box } from '@/_shared/design-system/components/Box';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { Typography } from '@/_shared/design-system/components/Typography';
import { Accordion } from '@/_shared/kuv-ui/components/rows/Accordion';
import { translate } from '@/app/core/translate';
import { drawMarkup } from '@/app/frame/translations/drawMarkup';
import { contentPicture } from '@/media/pictures/model/contentPicture';
import type { Hint } from '@/services/model/records/Hint';
import { layoutOf, linesOf, stepsOf } from '../model/hintLayout';
import { HintsCategories } from '../model/HintsCategories';
import { StepCard } from './StepCard';

/** The fourth and the sixth of numbered rows. */
const HOW_TO_ROWS = new Set([3, 5]);

interface HintRowProps {
  hint: Hint;
  /** Of the list. */
  category: string;
  /**
   * Counted from 0 among the hints shown, after filtering and sorting.
   */
  index: number;
  isOpen: boolean;
  onPress: () => void;
}

/** What stands before the title: the row's number, or the hint's picture. */
function Lead({ hint, category, index }: HintRowProps) {
  // Taken from the list's category, not the hint's own, so that the rows of one list look alike.
  // Only the picture's padding below depends on the hint's own category.
  const layout = layoutOf(category);
  if (layout === 'numbered') {
    return (
      <Box style={styles.number} backgroundColorKey="kuv_sem_color_surface_mid">
        <Typography variant="body_md_bold">{index + 1}</Typography>
      </Box>
    );
  }
  // The thumbnail is used only if `imagePath` is null or undefined. With neither, the title starts
  // at the row's edge.
  const address = hint.imagePath ?? hint.thumbnailImage;
  if (!address) return null;
  const side = layout === 'symbols' ? 48 : 64;
  return (
    <Box width={side} height={side} padding={hint.category === HintsCategories.HOW_TO_USE_ZETH ? 6 : 0}>
      <Picture source={contentPicture('hint', address)} borderRadius={12} />
    </Box>
  );
}

/** The text of a tip, line by line. Its bullets may have bold words and links. */
const TipText = ({ body }: { body: string }) =>
  linesOf(translate(body)).map(({ text, isBullet }) => (
    <Box key={text} flexDirection="row" gap={8}>
      {isBullet && <Typography variant="body_md_regular">-</Typography>}
      <Typography variant="body_md_regular" style={{ flex: 1 }}>
        {isBullet ? drawMarkup(text, {}) : text.replaceAll('**', '')}
      </Typography>
    </Box>
  ));

/**
 * Draws the picture, the body and the steps in that order, each only if the hint has it. `isHowTo`
 * needs both the layout and the place: index 3 of a numbered list, shown as 4, gets how-to steps,
 * while index 3 of a list of tips gets ordinary ones.
 */
function Content({ hint, category, index }: HintRowProps) {
  const { body, pictureAbove } = hint;
  // Only tips are split into lines with bullets. Other layouts show the body as one block, and
  // only symbols have a picture above it.
  const layout = layoutOf(category);
  return (
    <Box gap={8} padding={8} paddingTop={16}>
      {layout === 'symbols' && !!pictureAbove && (
        <Picture source={contentPicture('hint', pictureAbove)} height={160} borderRadius={12} />
      )}
      {!!body &&
        (layout === 'tips' ? (
          <TipText body={body} />
        ) : (
          <Typography variant="body_md_regular">{translate(body)}</Typography>
        ))}
      {stepsOf(hint, category).map((step, place) => (
        // oxlint-disable-next-line react/no-array-index-key -- a step is its place
        <StepCard key={place} step={step} isHowTo={layout === 'numbered' && HOW_TO_ROWS.has(index)} />
      ))}
    </Box>
  );
}

/**
 * The same props go on to `Lead` and `Content`, so both work out the same layout.
 */
export function HintRow(props: HintRowProps) {
  const { hint, isOpen, onPress } = props;
  const header = (
    <Box style={styles.header}>
      <Lead {...props} />
      <Box flex={1} gap={4} alignItems="flex-start">
        {hint.isNew && <Badges.Standard type="extended" label={translate('GLOBALS.GENERAL.NEW')} />}
        <Typography variant="body_md_bold">{translate(hint.title)}</Typography>
      </Box>
    </Box>
  );
  return (
    <Box padding={8} backgroundColorKey="kuv_sem_color_surface_containerLow" borderRadiusKey="kuv_sem_border_radius_lg">
      <Accordion
        open={isOpen}
        onPress={onPress}
        header={header}
        content={<Content {...props} />}
        noBackground
        iconStyle={styles.chevron}
      />
    </Box>
  );
}

/**
 * The number's radius of 18 is half its side of 36, which makes it a circle. The header's least
 * height of 48 equals the side of a symbol's picture.
 */
const styles = StyleSheet.create({
  header: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    paddingStart: 0,
    paddingEnd: 40,
  },
  number: { width: 36, height: 36, marginStart: 6, borderRadius: 18, alignItems: 'center', justifyContent: 'center' },
  chevron: { fontSize: 24 },
});
