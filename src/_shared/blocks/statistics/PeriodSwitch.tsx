/*
 * Renders a control for choosing the length of a statistics period, above a row with its title and
 * buttons to the neighbouring periods. It keeps no selection of its own: the units, the present
 * period and both callbacks come in through `periods`, and a press goes back out through
 * `chooseUnit` or `move`. The next render then brings the new period, from which the title and the
 * state of the later button follow. The earlier button depends on the caller alone, through
 * `hasEarlier`.
 */
import { StyleSheet, View } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { IconButton } from '@/_shared/design-system/components/button/IconButton';
import { RepeatedTaps } from '@/_shared/design-system/components/taps/RepeatedTaps';
import { Typography } from '@/_shared/design-system/components/Typography';
import { SpokenChange } from '@/app/core/Spoken';
import { translate } from '@/app/core/translate';
import { useToday } from '@/app/core/useToday';
import { SegmentedControl } from '../segmented-control/SegmentedControl';
import { periodTitle, type PeriodUnit } from './model/periods';
import type { Periods } from './usePeriods';

export interface PeriodSwitchProps {
  periods: Periods;
  /** False if it's known that there is no earlier data. */
  hasEarlier?: boolean;
  /** Why there is none, if not because nothing was recorded. */
  noEarlierReason?: string;
  /** Replace the default names. */
  unitLabels?: Partial<Record<PeriodUnit, string>>;
}

/**
 * These are text keys, looked up while rendering and only for a unit that `unitLabels` doesn't
 * name. The `Record` type makes a new `PeriodUnit` fail to compile until it has a key here.
 */
const unitKeys: Record<PeriodUnit, string> = {
  day: 'BLOCKS.STATISTICS.DAY',
  week: 'BLOCKS.STATISTICS.WEEK',
  month: 'BLOCKS.STATISTICS.MONTH',
  halfYear: 'BLOCKS.STATISTICS.HALF_YEAR',
  year: 'BLOCKS.STATISTICS.YEAR',
};

/** Selects the length of a period, and moves to earlier and later ones. */
export function PeriodSwitch({ periods, hasEarlier = true, noEarlierReason, unitLabels }: PeriodSwitchProps) {
  const today = useToday();
  const { units, period, chooseUnit, move } = periods;
  // Shown as the heading and also handed to `SpokenChange`, so both have the same words.
  const title = periodTitle(period, today);
  // A single unit leaves nothing to choose, so the segmented control is dropped. `move` takes
  // steps relative to the present offset: from -2 the left button leads to -3 and the right one to
  // -1.
  return (
    <Box gap={8}>
      {units.length > 1 && (
        <SegmentedControl
          accessibilityLabel={translate('BLOCKS.STATISTICS.PERIOD')}
          segments={units.map((unit) => ({ value: unit, label: unitLabels?.[unit] ?? translate(unitKeys[unit]) }))}
          value={period.unit}
          onChange={chooseUnit}
        />
      )}
      <RepeatedTaps>
        <View style={styles.row}>
          <IconButton
            iconMonochromeName="icon.common.chevron-left"
            accessibilityLabel={translate('BLOCKS.STATISTICS.EARLIER')}
            isDisabled={!hasEarlier}
            disabledReason={noEarlierReason ?? translate('BLOCKS.STATISTICS.NO_EARLIER')}
            onPress={() => move(-1)}
          />
          <SpokenChange text={title} style={styles.title}>
            <Typography variant="title_xs" textAlign="center" headingLevel={2}>
              {title}
            </Typography>
          </SpokenChange>
          <IconButton
            iconMonochromeName="icon.common.chevron-right"
            accessibilityLabel={translate('BLOCKS.STATISTICS.LATER')}
            isDisabled={period.offset >= 0}
            disabledReason={translate('BLOCKS.STATISTICS.NO_LATER')}
            onPress={() => move(1)}
          />
        </View>
      </RepeatedTaps>
    </Box>
  );
}

/**
 * The title takes up the space between the buttons, so they stay in place when its length changes.
 */
const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' }, title: { flex: 1 } });
