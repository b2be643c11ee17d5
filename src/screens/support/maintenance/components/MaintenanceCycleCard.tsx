/*
 * Draws a card with a name, an optional image and the programs left out of a total. At 0 or below,
 * the warning takes the place of the numbers. Children, such as a supply bar and buttons, follow
 * below.
 */
import type { ReactNode } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { Remark } from '@/_shared/design-system/components/Remark';
import { SectionTitle } from '@/_shared/design-system/components/SectionTitle';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { MaintenanceNeeded } from './MaintenanceNeeded';
import { SectionCard } from './SectionCard';

interface Props {
  /** Text keys. */
  name: string;
  /**
   * Left out when empty. The colon is added here, so the text shouldn't end with one.
   */
  remainingText?: string;
  remainingCycles?: number;
  /**
   * Only displayed, never used in a calculation: 3 left without a total reads 3/100.
   */
  tot?: number;
  image?: ReactNode;
  children?: ReactNode;
  testID?: string;
}

/** Shows a warning if the count is undefined, so don't render it before the counter is loaded. */
export function MaintenanceCycleCard(props: Props) {
  const { name, remainingText = '', remainingCycles = 0, tot = 100, image, children, testID } = props;
  return (
    <SectionCard testID={testID}>
      <SectionTitle variant="title_xs">{translate(name)}</SectionTitle>
      <Box flexDirection="row" alignItems="center" gap={12}>
        {image}
        <Box flex={1}>
          {!!remainingText && <Remark>{translate(remainingText)}: </Remark>}
          {remainingCycles > 0 ? (
            <Typography variant="title_sm">
              {remainingCycles}/{tot}
            </Typography>
          ) : (
            <MaintenanceNeeded />
          )}
        </Box>
      </Box>
      {children}
    </SectionCard>
  );
}
