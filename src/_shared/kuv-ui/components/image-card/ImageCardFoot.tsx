/*
 * Draws a divider and, below it, the action text with an arrow, aligned to the end of the row.
 * With `onItemPress` the action is a button of its own that hands back the item. Without it the
 * same content is a plain view, so a press belongs to whatever encloses it.
 */
import { View } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { translate } from '@/app/core/translate';
import { Divider } from '../visuals/Divider';
import type { ImageCardProps } from './ImageCardProps';
import { imageCardStyles as styles } from './imageCardStyles';
import { ForwardSign } from '../visuals/ForwardSign';
import { TypedText } from '../visuals/TypedText';

/** What a card offers to do. */
export function ImageCardFoot({ item, onItemPress, bottomButtonString, fullWidth }: ImageCardProps) {
  // The translated title names the group, which tells apart cards whose action text is the same.
  const title = translate(item.title ?? '');
  const action = (
    <>
      <TypedText type="BUTTON" numberOfLines={1} style={styles.actionText}>
        {translate(bottomButtonString ?? 'GLOBALS.GENERAL.DETAILS')}
      </TypedText>
      <ForwardSign shape="arrow" style={styles.arrow} />
    </>
  );
  return (
    <>
      <Divider style={styles.separator} />
      <View
        role="group"
        testID={title}
        accessibilityLabel={title}
        style={[styles.bottom, { paddingStart: fullWidth ? 0 : 30 }]}
      >
        {onItemPress ? (
          <CustomPressable onPress={() => onItemPress(item)} style={styles.action}>
            {action}
          </CustomPressable>
        ) : (
          <View style={styles.action}>{action}</View>
        )}
      </View>
    </>
  );
}
