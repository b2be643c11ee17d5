/*
 * Shows what was chosen in a guided cooking: a pictogram for the category, the title of the dish,
 * and the cooking mode with its target temperatures.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';
import { Bread, Chicken, Fish, Meat } from '@/generated/icons/food';
import { dishTitle, guidedName, identifierOf, targetsText } from '../model/cookingReport';
import type { TempScale } from '../model/Probe';
import { COOKING_TYPE, type ProbeProgram } from '../model/ProbeProgram';

/**
 * The map is partial, so a category without an entry gives `undefined` and the box is drawn
 * without a pictogram. The keys have to match what identifierOf returns.
 */
const pictograms: Partial<Record<string, typeof Meat>> = { MEAT: Meat, POULTRY: Chicken, FISH: Fish, BAKERY: Bread };

/** The selections in a guided cooking. */
export function GuidedDetails({ report, scale }: { report: ProbeProgram; scale: TempScale }) {
  // Other cooking types render nothing, which lets the report screen include this component
  // without a check of its own.
  if (report.type !== COOKING_TYPE.GUIDED_COOKING) return null;
  // A report without selections falls back to empty texts and no targets. `dish` collects the
  // remaining fields, and category is put back beside them for dishTitle, as it was taken out here
  // for the pictogram.
  const { category = '', cookingMode = '', targets = [], ...dish } = report.guidedCookingSelected ?? {};
  const Pictogram = pictograms[identifierOf(category)];
  return (
    <PageSection title={translate('GLOBALS.GENERAL.DETAILS')}>
      <Box
        flexDirection="row"
        alignItems="center"
        gap={16}
        padding={16}
        borderRadiusKey="kuv_sem_border_radius_lg"
        backgroundColorKey="kuv_sem_color_surface_containerLow"
      >
        {Pictogram && <Pictogram width={46} height={46} color={colors.solidBlack} />}
        <Box flex={1}>
          <Typography variant="body_md_bold">{dishTitle({ category, ...dish })}</Typography>
          <Typography variant="body_md_regular">
            {`${guidedName(cookingMode)} ${targetsText(targets, scale)}`.trim()}
          </Typography>
        </Box>
      </Box>
    </PageSection>
  );
}
