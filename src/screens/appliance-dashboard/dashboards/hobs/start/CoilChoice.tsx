import { Box } from '@/_shared/design-system/components/Box';
import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { WaitingPan } from '@/generated/icons/hob';
import { SvgComponent } from '../map/SvgComponent';
import { coilQuestion, needsOf, type CoilNeeds } from '../model/coilObstacle';
import { placeKeyOf } from '../model/Hob';
import type { HobProgram } from '../model/HobProgram';
import { takesCoil } from '../model/zoneAddress';
import { getCoilStates } from '../state/hobFacts';
import { useHob } from '../state/useHob';

export interface CoilChoiceProps {
  /** The program to start. It determines whether a coil with a probe or a sensor is needed. */
  program?: HobProgram;
  /** Overrides the program's requirements. */
  needs?: CoilNeeds;
  selectedCoil: number | undefined;
  onSelect: (coil: number) => void;
}

/** The coil map for selecting a coil. If the hob chooses the zone itself, a note explains that. */
export function CoilChoice({ program, needs = needsOf(program), selectedCoil, onSelect }: CoilChoiceProps) {
  const hob = useHob();
  const question = useAppSelector((state) => coilQuestion(hob, getCoilStates(state), needs));
  if (!takesCoil(program?.parameters ?? {}, hob)) {
    return (
      <InfoBox.Standalone
        variant="outlined"
        iconMonochromeName={WaitingPan}
        title={translate('IH.START.OWN_ZONE_TITLE')}
        description={translate('IH.START.OWN_ZONE')}
      />
    );
  }
  return (
    <Box gap={4}>
      <SvgComponent
        {...needs}
        coilMode="choice"
        selectedCoil={selectedCoil}
        onCoilPressed={(_, zone) => onSelect(zone)}
      />
      <Typography variant="body_md_bold" textAlign="center" testID="chosen-coil">
        {translate(selectedCoil ? placeKeyOf(hob, selectedCoil) : question)}
      </Typography>
    </Box>
  );
}
