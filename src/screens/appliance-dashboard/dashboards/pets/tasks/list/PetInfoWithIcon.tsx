/*
 * Draws a wrapping line with a task's category, its frequency and a text that tells it from
 * others, each of the last two only if it isn't empty. The line is one group with a single label,
 * so that it's read as a whole without the dots.
 */
import { StyleSheet, View } from 'react-native';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { IconSvgChar } from '@/_shared/kuv-ui/components/visuals/IconSvgChar';
import { translate } from '@/app/core/translate';
import { getFrequencyTypeText, getTaskCategoryIcon } from '../../model/petLooks';

interface PetInfoWithIconProps {
  /**
   * A text key, which is translated for display and also selects the icon.
   */
  category: string;
  frequencyType?: string;
  which?: string;
}

/** A task's category and frequency. */
export function PetInfoWithIcon({ category, frequencyType, which }: PetInfoWithIconProps) {
  // An empty result hides the frequency together with its dot and its calendar icon.
  const frequency = getFrequencyTypeText(frequencyType);
  const name = translate(category);
  // Empty parts are dropped before joining. For example, without a frequency and with Luna as the
  // last part, the label is the category, a comma and Luna, with no second comma between them.
  return (
    <View role="group" accessibilityLabel={[name, frequency, which].filter(Boolean).join(', ')} style={styles.row}>
      <IconSvgChar iconName={getTaskCategoryIcon(category)} color={colors.veniceBlu} width={18} />
      <Typography variant="body_xs_regular">{name}</Typography>
      {!!frequency && (
        <>
          <Typography variant="body_xs_regular">·</Typography>
          <View style={styles.frequency}>
            <IconSvgChar iconName="calendarEmpty" color={colors.veniceBlu} width={18} />
            <Typography variant="body_xs_regular">{frequency}</Typography>
          </View>
        </>
      )}
      {!!which && (
        <>
          <Typography variant="body_xs_regular">·</Typography>
          <Typography variant="body_xs_regular">{which}</Typography>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 4 },
  frequency: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
