/*
 * Turns a row of named cooking levels into a discrete slider, with a card above it that describes
 * the level now chosen. The slider works in positions and the answers hold names, so `indexOf`
 * leads from name to position and `levels[place]` leads back. No state is kept here: a move goes
 * out through `change`, and the new level comes back in `chosen`.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { SliderHorizontal } from '@/_shared/design-system/components/sliders/SliderHorizontal';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import type { Hob } from '../../../hobs/model/Hob';
import { OVEN_WORDS } from '../model/choices';
import { SpecialProgramCard } from '../proposal/SpecialProgramCard';
import type { StepBodyProps } from '../step/GuidedStep';
import { PinkWarning } from '../step/PinkWarning';

export function DonenessSlider({ chosen, entry, change }: StepBodyProps<Hob, 'MeatDoneness'>) {
  const { cookingLevels: levels = [] } = entry;
  const { cookingLevel = '', subCategory } = chosen;
  return (
    <>
      <SpecialProgramCard
        food={subCategory}
        title={translate(OVEN_WORDS + cookingLevel)}
        subtitle={translate(`GUIDED.ABOUT.${cookingLevel}`)}
      />
      <CardFrame borderRadius={10} padding={16}>
        <SliderHorizontal
          variant="discrete"
          min={0}
          max={levels.length - 1}
          initialValues={[levels.indexOf(cookingLevel)]}
          onChange={(place) => change({ cookingLevel: levels[place] })}
          accessibilityLabel={translate('GUIDED.ASK.DONENESS')}
        />
        <Box flexDirection="row" justifyContent="space-between" gap={4}>
          {levels.map((level, place) => {
            // The outer labels hug the ends of the row and those between are centred, so three
            // levels give left, center, right. A single level counts as the first and stays left.
            const textAlign = place === 0 ? 'left' : place === levels.length - 1 ? 'right' : 'center';
            return (
              <Box key={level} flex={1}>
                <Typography variant="body_sm_bold" textAlign={textAlign}>
                  {translate(OVEN_WORDS + level)}
                </Typography>
              </Box>
            );
          })}
        </Box>
      </CardFrame>
      <PinkWarning />
    </>
  );
}
