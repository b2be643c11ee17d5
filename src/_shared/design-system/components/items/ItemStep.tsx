/*
 * Shows a short label in a coloured mark, with a title and text beside it. The step's type picks
 * the colours, and the mark's size follows the font, so it grows along with the label. Nothing
 * here can be pressed.
 */
import { StyleSheet, View } from 'react-native';
import { itemStepVariants, type ItemStepVariant } from '../../model/itemStepVariants';
import { useDesignSystem } from '../DesignSystemProvider';
import { Typography } from '../Typography';
import { useFont } from '../useFont';

export interface ItemStepProps {
  step: { label: string; type?: ItemStepVariant };
  title?: string;
  description?: string;
  isVisible?: boolean;
}

/** A numbered step of an explanation. */
export function ItemStep({ step, title, description }: ItemStepProps) {
  const { semanticTkn, componentTkn } = useDesignSystem();
  const variants = itemStepVariants({ componentTokens: componentTkn });
  // Falls back twice: a missing type becomes "basic", and a type without an entry in the variants
  // uses the basic colours too.
  const { backgroundColor, color } = variants[step.type ?? 'basic'] ?? variants.basic;
  // The side is the label's line height plus a little space; a line height of 20 and a spacing of
  // 4 would give 24. As it's the minimum width, the height and the radius, a short label sits in a
  // circle and a longer one stretches it to a pill.
  const side = useFont({ variant: 'body_sm_bold' }).lineHeight + semanticTkn.spacing.kuv_sem_spacing_xxs;
  return (
    <View style={[styles.row, { gap: componentTkn.item.kuv_comp_item_gap }]}>
      <View style={[styles.mark, { backgroundColor, minWidth: side, height: side, borderRadius: side }]}>
        <Typography variant="body_sm_bold" color={color}>
          {step.label}
        </Typography>
      </View>
      <View style={styles.texts}>
        {!!title && <Typography variant="body_md_bold">{title}</Typography>}
        {!!description && <Typography variant="body_md_regular">{description}</Typography>}
      </View>
    </View>
  );
}

ItemStep.displayName = 'Item.Step';
ItemStep.isItemStepComponent = true;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  mark: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 6 },
  texts: { flex: 1 },
});
