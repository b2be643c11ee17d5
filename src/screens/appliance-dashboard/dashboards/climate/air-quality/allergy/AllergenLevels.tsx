/*
 * Draws one two-position slider per allergen, from `MEDIUM` to `HIGH`, with a title and an
 * optional hint. The list belongs to the parent: a finished slide builds a new list through
 * `setLevel` and hands it to `onChange`, and the parent's next render brings back the level that
 * picks the faces.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { Remark } from '@/_shared/design-system/components/Remark';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { Slider } from '@/_shared/kuv-ui/components/slider/Slider';
import { translate } from '@/app/core/translate';
import { PokerFace, SadFace } from '@/generated/icons/air';
import type { Allergen } from '@/services/model/records/air';
import { HIGH, levelTitle, MEDIUM } from '../model/allergicProfile';

const small = { width: 40, height: 40 };
const large = { width: 48, height: 48 };

/**
 * The face of the current level is the large one. For `HIGH` that is the sad face at 48, next to a
 * poker face at 40; any other value swaps the sizes and leaves out the colours.
 */
const facesOf = (val: number) =>
  val === HIGH
    ? [
        <PokerFace key="medium" {...small} color={colors.mineShaft} />,
        <SadFace key="high" {...large} color={colors.veniceBlu} />,
      ]
    : [<PokerFace key="medium" {...large} />, <SadFace key="high" {...small} />];

interface AllergenLevelsProps {
  allergens: readonly Allergen[];
  titleOf: (allergen: Allergen) => string;
  /** Shown below each title. */
  hint?: string;
  onChange: (allergens: readonly Allergen[]) => void;
}

/** Sets how strong each allergy is. */
export function AllergenLevels({ allergens, titleOf, hint, onChange }: AllergenLevelsProps) {
  // Finds the changed entry by object identity, so `changed` must come from the same `allergens`
  // array that was rendered. The other entries keep their identity, and the old array isn't
  // mutated.
  const setLevel = (changed: Allergen, val: number) =>
    onChange(allergens.map((allergen) => (allergen === changed ? { ...allergen, val } : allergen)));
  return (
    <Box gap={40}>
      {allergens.map((allergen) => (
        <Box key={allergen.allergyId} gap={4} testID={`level-${allergen.allergyId}`}>
          <Typography variant="body_md_bold">{titleOf(allergen)}</Typography>
          {!!hint && <Remark>{hint}</Remark>}
          <Slider
            singleSlider
            snapped
            changeOnFinish
            min={MEDIUM}
            max={HIGH}
            step={1}
            initialValues={{ min: allergen.val }}
            showSelection={false}
            renderStepScale={false}
            customTitles={[MEDIUM, HIGH].map((val) => translate(levelTitle(val)))}
            svgIcons={facesOf(allergen.val)}
            onSingleValueChanged={(val) => setLevel(allergen, val)}
          />
        </Box>
      ))}
    </Box>
  );
}
