import type { ReactNode } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { MaintenanceNeeded } from './MaintenanceNeeded';
import { Remark } from './Remark';
import { SectionCard } from './SectionCard';

interface Props {
  /** Text keys. */
  name: string;
  remainingText?: string;
  remainingCycles?: number;
  tot?: number;
  image?: ReactNode;
  children?: ReactNode;
  testID?: string;
}

/** Without a figure it warns: draw it only once its counter is known. */
export function MaintenanceCycleCard(props: Props) {
  const { name, remainingText = '', remainingCycles = 0, tot = 100, image, children, testID } = props;
  return (
    <SectionCard testID={testID}>
      <Typography variant="title_xs" headingLevel={2}>
        {translate(name)}
      </Typography>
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
