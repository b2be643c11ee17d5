/*
 * Shows a chart's title, its description and the period in use, with a funnel button that opens a
 * drawer for choosing between week and month. The period belongs to the parent: it comes in as a
 * prop, and the drawer's confirmed choice goes straight to the parent's callback. The label beside
 * the button therefore changes only once the parent passes the new value back.
 */
import { useState } from 'react';
import { ChoiceDrawer } from '@/_shared/blocks/option-drawer/ChoiceDrawer';
import { Box } from '@/_shared/design-system/components/Box';
import { Remark } from '@/_shared/design-system/components/Remark';
import { Typography } from '@/_shared/design-system/components/Typography';
import { ButtonCircleIcon } from '@/_shared/kuv-ui/components/round-buttons/ButtonCircleIcon';
import { translate } from '@/app/core/translate';

interface ChartHeaderProps {
  /** Text keys. */
  title: string;
  description: string;
  /**
   * True means month and false means week. The drawer's choices use the same booleans as their
   * values, so nothing is converted on the way to `onChange`.
   */
  choosedMonth: boolean;
  onChange: (choosedMonth: boolean) => void;
}

/** A chart's title, and the choice between week and month. */
export function ChartHeader({ title, description, choosedMonth, onChange }: ChartHeaderProps) {
  // Only the drawer's visibility is local state.
  const [isOpen, setIsOpen] = useState(false);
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
          onPress={() => setIsOpen(true)}
          testID="filter"
        />
      </Box>
      <Remark testID="Description">{translate(description)}</Remark>
      <ChoiceDrawer
        isVisible={isOpen}
        title={translate('AS.AQI_INDOOR.VISUALIZED_BY')}
        choices={[
          { value: false, label: translate('AP.AIR_QUALITY.BY_WEEK') },
          { value: true, label: translate('AP.AIR_QUALITY.BY_MONTH') },
        ]}
        value={choosedMonth}
        onConfirm={onChange}
        onClose={() => setIsOpen(false)}
      />
    </Box>
  );
}
