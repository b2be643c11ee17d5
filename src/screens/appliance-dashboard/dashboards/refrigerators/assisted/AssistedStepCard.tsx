/*
 * Shows one step of an assisted recipe in the card that is shared with the cooking screens. It
 * maps the step's fields to that card's item, translates the description, and sets the flags that
 * fit the card to the walkthrough. The scroll view around it lets a long step move within its
 * page.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { useFont } from '@/_shared/design-system/components/useFont';
import { translate } from '@/app/core/translate';
import type { RecipeStep } from '@/services/model/records/Recipe';
import { CardStepRecipe } from '../../cooking/own/step-card/CardStepRecipe';

interface AssistedStepCardProps {
  step: RecipeStep;
  /** The picture of the dish, for a step without its own. */
  image?: string;
}

/** Its text is large, as it's read while cooking. */
export function AssistedStepCard({ step, image: dish }: AssistedStepCardProps) {
  // A default applies to undefined alone, so a step with its own picture keeps it and the others
  // show the dish.
  const { description = '', time, temp_freezer, temp_tar_nix, link_video: video, image = dish } = step;
  const celsius = temp_freezer || temp_tar_nix;
  return (
    <ScrollView nestedScrollEnabled showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
      <CardStepRecipe
        item={{
          note: translate(description),
          duration: time,
          temperature: celsius ? String(celsius) : null,
          temperatureFreezer: temp_freezer,
          temperatureTarNix: temp_tar_nix,
        }}
        videoRecipe={video || image ? { video, image } : null}
        noteStyle={useFont({ variant: 'body_md_regular', fontSize: 20, lineHeight: 28 })}
        isREF
        isWalkthrough
        whiteCard
        disableTouch
        hideArrow
        hidePower
        hideStep
        hideNoteHeader
        hideDivider
      />
    </ScrollView>
  );
}

/**
 * `flexGrow` lets a short step fill the height of the page, while a long one can still grow beyond
 * it and scroll.
 */
const styles = StyleSheet.create({ page: { flexGrow: 1, paddingHorizontal: 16 } });
