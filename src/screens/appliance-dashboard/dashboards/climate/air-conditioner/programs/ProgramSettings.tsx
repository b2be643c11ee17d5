import { useState } from 'react';
import type { MainEditableParameters } from '../model/acProgramEnums';
import { ProgramSettingDrawer } from './ProgramSettingDrawer';
import { SettingRows, type ProgramSettingsProps } from './SettingRows';

/** All settings of a program on its page: values, which open a drawer, and modes. */
export function ProgramSettings(props: ProgramSettingsProps) {
  const [opened, setOpened] = useState<MainEditableParameters>();
  return (
    <>
      <SettingRows {...props} onOpen={setOpened} />
      <ProgramSettingDrawer {...props} opened={opened} onClose={() => setOpened(undefined)} />
    </>
  );
}
