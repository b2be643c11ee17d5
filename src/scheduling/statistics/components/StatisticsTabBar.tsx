/*
 * Turns up to three titles and their focus flags into a segmented control, whose values are the
 * positions 0 to 2.
 */
import { SegmentedControl } from '@/_shared/blocks/segmented-control/SegmentedControl';
import { translate } from '@/app/core/translate';

interface StatisticsTabBarProps {
  firstTitle: string;
  secondTitle: string;
  thirdTitle?: string;
  /**
   * The first flag that is true wins. With none, the value is -1, which no segment has.
   */
  firstFocused?: boolean;
  secondFocused?: boolean;
  thirdFocused?: boolean;
  onIndexChange: (index: number) => void;
}

/** Chooses how long the period of a single chart is. */
export function StatisticsTabBar(props: StatisticsTabBarProps) {
  // Positions are assigned before empty titles drop out, so they still match the flags.
  const titles = [props.firstTitle, props.secondTitle, props.thirdTitle];
  return (
    <SegmentedControl
      accessibilityLabel={translate('BLOCKS.STATISTICS.PERIOD')}
      segments={titles.flatMap((label, value) => (label ? [{ label, value }] : []))}
      value={[props.firstFocused, props.secondFocused, props.thirdFocused].indexOf(true)}
      onChange={props.onIndexChange}
    />
  );
}
