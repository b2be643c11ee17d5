/*
 * Lets the user choose a rating in a drawer, with the stars and the number below them drawn from
 * the same value. The drawer passes in the current choice and a function to change it; nothing is
 * kept here.
 */
import { OptionDrawer, type DrawerProps } from '@/_shared/blocks/option-drawer/OptionDrawer';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { fixedText, NO_VALUE } from '@/app/core/units';
import { StarRatingInput } from './StarRatingInput';

/**
 * An undefined choice is treated like 0, and both show the sign for no value instead of "0.0".
 */
interface RateWineProps extends Pick<DrawerProps<number>, 'isVisible' | 'onConfirm' | 'onClose'> {
  /** 0 if the wine hasn't been rated. */
  value: number;
}

/** The drawer for rating a wine. */
export const RateWine = (drawer: RateWineProps) => (
  <OptionDrawer
    {...drawer}
    title={translate('WC.EDIT_BOTTLE_RATING.RATE_WINE')}
    description={translate('WC.RATING.HALVES_HINT')}
  >
    {(rating = 0, onChange) => (
      <>
        <StarRatingInput value={rating} onChange={onChange} />
        <Typography variant="title_sm" textAlign="center">
          {rating > 0 ? fixedText(rating, 1) : NO_VALUE}
        </Typography>
      </>
    )}
  </OptionDrawer>
);
