/*
 * Shows a card's title, then its description and an ingredient count where there are any. Title
 * and description may be translation keys or plain text.
 */
import { View } from 'react-native';
import { translate } from '@/app/core/translate';
import { ht } from '@/app/frame/translations/ht';
import type { ImageCardProps } from './ImageCardProps';
import { imageCardStyles as styles } from './imageCardStyles';
import { TypedText } from '../visuals/TypedText';

/** If the text has no translation, it's shown as it is in the data. */
const textOf = (text: string) => {
  // A single space from `ht` counts as a missing translation, and the raw text is shown instead.
  const translated = ht(text);
  return translated === ' ' ? text : translated;
};

/** The texts of a card, under its picture. */
export function ImageCardTexts(props: ImageCardProps) {
  // `fromSaC` affects just the box style. The count line depends on a total other than 0, so a
  // total of 5 without `nIngredients` gives found 0, total 5.
  const { item, fullWidth, fromSaC, totalIngredients, nIngredients = 0 } = props;
  const isTroubleshooting = item.applianceType === 'CVC' && item.id === 'CVC#TROUBLESHOOTING_CVC';
  // This one item gets a fixed key in place of its own description. For others an empty
  // `description` falls back to `itemDescription`.
  const description = isTroubleshooting ? 'CVC.TOUBLESHOOTING.DESC' : item.description || item.itemDescription;
  return (
    <View style={[styles.content, fullWidth ? styles.fullWidthContent : styles.halfWidthContent]}>
      <View style={[fromSaC ? styles.recipeTextBox : styles.textBox, props.textWrapperStyle]}>
        <TypedText
          type="SUBTITLE"
          numberOfLines={props.titleNumberLines ?? 1}
          customStyle={[styles.title, props.titleStyle]}
        >
          {textOf(item.title ?? '')}
        </TypedText>
        {!!description && (
          <TypedText
            type="DESCRIPTION"
            numberOfLines={props.descriptionNumberLines ?? 2}
            customStyle={styles.description}
          >
            {textOf(description)}
          </TypedText>
        )}
        {!!totalIngredients && (
          <TypedText type="SMALL_LABEL_BOLD">
            {translate('KUV_UI.CARD.INGREDIENTS', { found: nIngredients, total: totalIngredients })}
          </TypedText>
        )}
      </View>
    </View>
  );
}
