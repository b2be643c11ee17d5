/*
 * Shows a drink with its icon, name and minutes. It doesn't count down itself: the caller passes
 * the current number, which is the suggested time before the start and the remaining time
 * afterwards.
 */
import { createElement, type ReactNode } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';
import type { Drink } from '@/services/model/records/drinkOptions';
import { drinkName } from '../model/smartDrinkShared';
import { drinkIcon } from './drinkIcons';

interface DrinkTimerCardProps {
  drink: Drink;
  /** The remaining minutes. At 0 the card is disabled. */
  minutes: number;
  /**
   * Left out if it's empty, so no blank line remains.
   */
  description?: string;
  /**
   * Placed at the end of the row. The list of running drinks puts its delete button here, while
   * the suggestion has none.
   */
  action?: ReactNode;
}

/**
 * The icon is looked up by the type of drink during render, so it is created with createElement
 * instead of a fixed tag.
 */
export function DrinkTimerCard({ drink, minutes, description, action }: DrinkTimerCardProps) {
  return (
    <Box
      testID="drink-timer"
      flexDirection="row"
      alignItems="center"
      gap={16}
      padding={16}
      borderRadius={16}
      backgroundColor={minutes > 0 ? colors.solidWhite : colors.lightGrey}
    >
      {createElement(drinkIcon(drink.type), { width: 48, height: 48, fill: colors.veniceBlu })}
      <Box flex={1}>
        <Typography variant="body_md_bold">{drinkName(drink)}</Typography>
        <Box flexDirection="row" alignItems="baseline" gap={4}>
          <Typography variant="title_lg">{String(minutes)}</Typography>
          <Typography variant="body_md_regular">{translate('REF.SMART_DRINK_ASSISTANT.MINUTES')}</Typography>
        </Box>
        {!!description && <Typography variant="body_sm_regular">{description}</Typography>}
      </Box>
      {action}
    </Box>
  );
}
