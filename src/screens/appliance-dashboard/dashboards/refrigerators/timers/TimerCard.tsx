/*
 * Draws one timer as a card: title, step, remaining time, rows of details and a button. The end
 * time feeds both the countdown, which is updated as time passes, and a last row that says when
 * it's ready. Callers pass finished texts, except for the rows' captions, which are translated
 * here.
 */
import { StyleSheet } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Typography } from '@/_shared/design-system/components/Typography';
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { momentText } from '@/app/core/dates';
import { hoursAndMinutes } from '@/app/core/durations';
import { translate } from '@/app/core/translate';
import { useToday } from '@/app/core/useToday';
import { useMinutesUntil } from './useMinutesUntil';

/**
 * The caption is also the React key, so it must be unique within a card. REF.RECIPES.READY is
 * taken by the row that the card adds itself.
 */
export interface TimerRow {
  icon: AnyIcon;
  /** A text key. */
  caption: string;
  description: string;
}

interface TimerCardProps {
  title: string;
  stepTitle: string;
  /** ISO 8601. */
  endsAt: string | undefined;
  /**
   * Shows that the time is up whatever endsAt says, also when there is no end time.
   */
  isExpired?: boolean;
  rows: readonly TimerRow[];
  /** Why it won't be ready: shown instead of the rows. */
  warning?: string;
  button: { label: string; onPress: () => void };
}

/** A drink's or a recipe's timer on the dashboard. */
export function TimerCard({ title, stepTitle, endsAt, isExpired, rows, warning, button }: TimerCardProps) {
  // Undefined without an end time, and 0 once the end has passed.
  const minutes = useMinutesUntil(endsAt);
  // Minutes are rounded up, so with 30 seconds left this is still 1, and the time is up only when
  // the end is reached.
  const isUp = isExpired || minutes === 0;
  const today = useToday();
  // An empty list without an end time, so that it can be appended to the rows in either case.
  const end: TimerRow[] = endsAt
    ? [{ icon: 'icon.cross.time', caption: 'REF.RECIPES.READY', description: momentText(endsAt, today) }]
    : [];
  // Stays 0 or undefined when there is nothing to count down. The text below then shows that the
  // time is up, or an empty string, and never a bare 0.
  const left = minutes && translate('REF.RECIPES.TIME_LEFT', { time: hoursAndMinutes(minutes) });

  return (
    <Box
      testID="timer-card"
      minHeight={140}
      padding={16}
      paddingBottom={4}
      gap={4}
      borderRadius={10}
      backgroundColor={colors.solidWhite}
    >
      <Typography variant="title_sm" headingLevel={3}>
        {title}
      </Typography>
      <Box flexDirection="row" justifyContent="space-between" gap={16}>
        <Typography variant="body_sm_bold">{stepTitle}</Typography>
        <Typography variant="body_sm_bold" color={colors.veniceBlu}>
          {isUp ? translate('REF.RECIPES.TIME_UP') : left || ''}
        </Typography>
      </Box>
      {warning ? (
        <Typography variant="body_sm_regular">{warning}</Typography>
      ) : (
        <Box flexDirection="row" flexWrap="wrap">
          {[...rows, ...end].map(({ icon, caption, description }) => (
            <Box key={caption} flexDirection="row" alignItems="center" gap={8} paddingVertical={8} paddingRight={32}>
              <IconMonochrome name={icon} color={colors.veniceBlu} />
              <Box>
                <Typography variant="body_xs_regular" fontSize={10}>
                  {translate(caption)}
                </Typography>
                <Typography variant="body_sm_bold">{description}</Typography>
              </Box>
            </Box>
          ))}
        </Box>
      )}
      <Box
        alignSelf="flex-end"
        justifyContent="center"
        minHeight={44}
        accessibilityRole="button"
        onPress={button.onPress}
      >
        <Typography variant="body_sm_bold" color={colors.veniceBlu} style={styles.capitals}>
          {button.label}
        </Typography>
      </Box>
    </Box>
  );
}

const styles = StyleSheet.create({ capitals: { textTransform: 'uppercase' } });
