/*
 * Connects the parameter drawer to a program's selection. Demo mode and the indoor temperature and
 * humidity are read here, so callers only pass the program, its selection and the setting to open.
 * A confirmed change is merged into the selection and handed to `onChange`, and the caller keeps
 * the result.
 */
import { lazyPart } from '@/_shared/design-system/components/lazyPart';
import { useAppSelector } from '@/app/core/hooks';
import { useParameter } from '@/appliances/hooks/useParameter';
import { demoSlice } from '@/appliances/state/demoSlice';
import type { AcProgramParameterDrawerProps } from '../drawer/AcProgramParameterDrawer';
import type { MainEditableParameters } from '../model/acProgramEnums';
import { unitOf } from '../model/AcUnit';
import { applyParameterChange } from '../model/programSelection';
import type { ProgramSettingsProps } from './SettingRows';

const Drawer = lazyPart<AcProgramParameterDrawerProps>(
  'AcProgramParameterDrawer',
  async () => (await import('../drawer/AcProgramParameterDrawer')).AcProgramParameterDrawer,
);

/**
 * `only` is left out because it limits rows, and the drawer has one setting open at a time.
 */
interface ProgramSettingDrawerProps
  extends Omit<ProgramSettingsProps, 'only'>, Pick<AcProgramParameterDrawerProps, 'overview'> {
  /**
   * Undefined while no setting is open.
   */
  opened: MainEditableParameters | undefined;
  onClose: () => void;
}

/** The drawer that edits one setting of a program. */
export function ProgramSettingDrawer(props: ProgramSettingDrawerProps) {
  const { appliance, programName, programs, selection, onChange, overview, opened, onClose } = props;
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);
  const tempIndoor = useParameter('tempIndoor', appliance.macAddress);
  const humidityIndoor = useParameter('humidityIndoor', appliance.macAddress);
  return (
    <Drawer
      contentType={opened}
      unit={unitOf(appliance)}
      definitions={programs?.[programName]?.parameters}
      selectedParameters={selection.parameters}
      tempIndoor={tempIndoor}
      humidityIndoor={humidityIndoor}
      isDemoMode={isDemoMode}
      overview={overview}
      onConfirm={(change) => {
        // Callers clear `opened` here, and then receive the new selection. It replaces the whole
        // old one, as the change has already been applied to it with the program's definitions and
        // the unit's series.
        onClose();
        onChange(applyParameterChange(selection, change, { programName, programs, series: appliance.series }));
      }}
      onCloseAction={onClose}
    />
  );
}
