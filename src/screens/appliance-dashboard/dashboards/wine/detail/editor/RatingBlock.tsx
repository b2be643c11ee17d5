/*
 * Shows the person's own rating with a way to change it, and the rating service's value below. The
 * link for an unrated wine and the edit button for a rated one both open the same `RateWine`,
 * whose confirmed value goes to the parent. Only whether it is open is kept here.
 */
import { useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { IconButton } from '@/_shared/design-system/components/button/IconButton';
import { LinkButton } from '@/_shared/design-system/components/button/LinkButton';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { fixedText } from '@/app/core/units';
import { LevelIndicator } from '../../components/LevelIndicator';
import { RateWine } from '../../components/RateWine';

interface RatingBlockProps {
  /**
   * 0 stands for no rating yet, and shows the link instead of the indicator.
   */
  userRating: number;
  /** The rating service's value; undefined if it doesn't know the wine. */
  rating: number | undefined;
  onChange: (rating: number) => void;
}

/** The person's own rating, and the general one. */
export function RatingBlock({ userRating, rating, onChange }: RatingBlockProps) {
  const [isRating, setIsRating] = useState(false);
  // A rating of 0 is falsy and so gives the "not available" text. `undefined` does too, but then
  // the line below isn't rendered at all.
  const everybody = rating ? fixedText(rating, 1) : translate('WC.EDIT_BOTTLE_RATING.N_A');
  // Shared by both buttons, so the icon button, which has no text, is announced with the link's
  // label.
  const rate = { label: translate('WC.EDIT_BOTTLE_RATING.RATE_WINE'), onPress: () => setIsRating(true) };
  return (
    <PageSection title={translate('WC.EDIT_BOTTLE_RATING.YOUR_RATING')}>
      <Box flexDirection="row" alignItems="center" justifyContent="space-between" minHeight={44}>
        {userRating > 0 ? (
          <>
            <LevelIndicator score={userRating} />
            <IconButton
              iconMonochromeName="icon.common.edit"
              accessibilityLabel={rate.label}
              variant="secondary"
              size="sm"
              onPress={rate.onPress}
            />
          </>
        ) : (
          <LinkButton {...rate} />
        )}
      </Box>
      {rating !== undefined && (
        <Typography variant="body_sm_regular">
          {translate('GLOBALS.GENERAL.LABELLED', {
            label: translate('WC.EDIT_BOTTLE_RATING.STORE_RATING'),
            value: everybody,
          })}
        </Typography>
      )}
      <RateWine isVisible={isRating} value={userRating} onConfirm={onChange} onClose={() => setIsRating(false)} />
    </PageSection>
  );
}
