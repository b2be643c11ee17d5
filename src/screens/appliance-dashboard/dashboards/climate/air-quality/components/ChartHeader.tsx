import { useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { Typography } from '@/_shared/design-system/components/Typography';
import { ButtonCircleIcon } from '@/_shared/kuv-ui/components/round-buttons/ButtonCircleIcon';
import { translate } from '@/app/core/translate';
import { Remark } from './Remark';
import { VisualizedByDrawer } from './VisualizedByDrawer';

interface ChartHeaderProps {
  /** Text keys. */
  title: string;
  description: string;
  choosedMonth: boolean;
  onChange: (choosedMonth: boolean) => void;
}

/** What a chart shows, and the choice between its week and its month. */
export function ChartHeader({ title, description, choosedMonth, onChange }: ChartHeaderProps) {
  const [isOpen, setIsOpen] = useState(false);
  const [triesMonth, setTriesMonth] = useState(choosedMonth);
  return (
    <Box gap={4}>
      <Box flexDirection="row" alignItems="center" gap={8}>
        <Box flex={1}>
          <Typography variant="title_xs" headingLevel={2} testID="Header">
            {translate(title)}
          </Typography>
        </Box>
        <Typography variant="body_sm_bold">
          {translate(choosedMonth ? 'AP.AIR_QUALITY.BY_MONTH' : 'AP.AIR_QUALITY.BY_WEEK')}
        </Typography>
        <ButtonCircleIcon
          iconName="funnel"
          circleBackground
          accessibilityLabel={translate('GLOBALS.GENERAL.FILTER')}
          onPress={() => {
            setTriesMonth(choosedMonth);
            setIsOpen(true);
          }}
          testID="filter"
        />
      </Box>
      <Remark testID="Description">{translate(description)}</Remark>
      <VisualizedByDrawer
        visible={isOpen}
        closeAction={() => setIsOpen(false)}
        selectedAQIWeek={!triesMonth}
        onPressWeekBtn={() => setTriesMonth(false)}
        selectedAQIMonth={triesMonth}
        onPressMonthBtn={() => setTriesMonth(true)}
        confirmFilters={() => {
          setIsOpen(false);
          onChange(triesMonth);
        }}
      />
    </Box>
  );
}
