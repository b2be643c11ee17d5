import { useState, type ComponentProps } from 'react';
import { Button } from '@/_shared/design-system/components/button/Button';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { translate } from '@/app/core/translate';
import { ProgramList } from './ProgramList';

/** The number of programs shown at first, so that the content below doesn't need much scrolling. */
const FIRST = 6;

/** The first programs, and all of them on demand. */
export function ProgramSection({ programs, ...props }: ComponentProps<typeof ProgramList>) {
  const [showsAll, setShowsAll] = useState(programs.length <= FIRST + 1);
  return (
    <PageSection title={translate('APPLIANCE_DASHBOARD.PROGRAMS')}>
      <ProgramList {...props} programs={showsAll ? programs : programs.slice(0, FIRST)} />
      {!showsAll && (
        <Button.Action
          isFullWidth
          variant="ghost"
          label={translate('APPLIANCE_DASHBOARD.SHOW_ALL', { count: programs.length })}
          onPress={() => setShowsAll(true)}
          testID="all-programs"
        />
      )}
    </PageSection>
  );
}
