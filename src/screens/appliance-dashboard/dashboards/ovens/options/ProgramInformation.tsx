/*
 * Shows a read-only sheet for one program: its description, then a line for each setting with the
 * lowest and highest value on offer. Which settings appear and how their values read comes from
 * the `cookingSettings` table, so limits in `bounds` also narrow the ranges shown here.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { SheetSurface } from '@/_shared/design-system/components/sheet/SheetSurface';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { ModalHeader } from './ModalHeader';
import { cookingSettings, offerFor, settingsOf, type Bounds } from './model/cookingSettings';
import { descriptionOf } from './model/descriptionOf';
import { ProgramDetailsInfo } from './ProgramDetailsInfo';
import { settingIcons } from './settingIcons';

export interface ProgramInformationProps {
  isVisible: boolean;
  title: string;
  bounds: Bounds;
  onClose: () => void;
}

/** A program's description, and the range of each setting. */
export function ProgramInformation({ title, bounds, ...sheet }: ProgramInformationProps) {
  // Preheating is on or off, so a range would say nothing about it.
  const settings = settingsOf(bounds).filter((setting) => setting !== 'PREHEAT');
  return (
    <SheetSurface
      {...sheet}
      accessibilityLabel={title}
      header={<ModalHeader showModal modalTitle={title} closeDrawer={sheet.onClose} />}
    >
      <Box gap={16}>
        <Typography variant="body_md_regular">{descriptionOf(bounds.program)}</Typography>
        {settings.map((setting) => {
          const row = cookingSettings[setting];
          // The offer is ascending, so its first and last values are the range. With [50, 100,
          // 150] the text is built from 50 and 150. A single value is both first and last, passes
          // the filter once and is shown without a dash.
          const ends = offerFor(setting, bounds).filter((_, index, all) => index === 0 || index === all.length - 1);
          return (
            <ProgramDetailsInfo
              key={setting}
              svgComponent={<IconMonochrome name={settingIcons[setting]} />}
              description={translate(row.title)}
              value={ends.map((value) => row.text(value, bounds)).join(' – ')}
            />
          );
        })}
      </Box>
    </SheetSurface>
  );
}
