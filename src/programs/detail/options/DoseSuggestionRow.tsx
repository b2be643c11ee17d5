/*
 * Shows a suggested detergent dose as a row, and the details in a sheet that opens on a press. The
 * doses are worked out from the command on each render, so they follow its temperature. Row and
 * sheet differ on purpose of the data: the row filters out liquid that doesn't suit, while the
 * sheet gets every dose.
 */
import { useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { InfoBoxStandalone } from '@/_shared/design-system/components/charts/InfoBoxStandalone';
import { ItemSemantic } from '@/_shared/design-system/components/items/ItemSemantic';
import { BottomSheet } from '@/_shared/design-system/components/sheet/BottomSheet';
import { translate } from '@/app/core/translate';
import { Detergent } from '@/generated/icons/laundry';
import { Drop, Tips } from '@/generated/icons/signs';
import { otherText } from '../../engine/model/labels/textKeys';
import type { CommandValues } from '../../engine/model/ProgramCommand';
import { detailText } from '../model/detailText';
import { FULL_DOSE, listedDoses, suggestedDoses, type Dose } from '../model/doses';
import { RoundedLevelIndicator } from './RoundedLevelIndicator';

/**
 * Keyed by the kind of a dose, for the sheet's indicators and the row's leading icon alike.
 */
const icons = { LIQUID: Drop, POWDER: Detergent };

/**
 * Draws one indicator per dose, without regard to the temperature. The kind serves as the key,
 * since each kind occurs once at most.
 */
const DoseSuggection = ({ doses }: { doses: readonly Dose[] }) => (
  <>
    <Box flexDirection="row" justifyContent="space-evenly" paddingVertical={12}>
      {doses.map(({ kind, score }) => (
        <RoundedLevelIndicator
          key={kind}
          title={detailText(`DOSE_${kind}`)}
          icon={icons[kind]}
          score={score}
          total={FULL_DOSE}
        />
      ))}
    </Box>
    <InfoBoxStandalone
      variant="outlined"
      iconMonochromeName={Tips}
      description={translate(otherText('DRAWER_AUTODOSE_DESCRIPTION'))}
    />
  </>
);

/** How much detergent the program needs, for whoever puts it in by hand. */
export function DoseSuggestionRow({ command }: { command: CommandValues }) {
  const [isVisible, setIsVisible] = useState(false);
  const doses = suggestedDoses(command);
  // Liquid comes first in the doses, so its icon wins where both kinds suit. With liquid 2 and
  // powder 3 at 90 °C only powder suits: the row has the powder icon and reads 3/4, and the sheet
  // still shows both.
  const suited = doses.find(({ suitsTemperature }) => suitsTemperature);
  // Without a suitable dose there is no row; the state above must stay before this return, as
  // hooks have to run in the same order on every render.
  if (!suited) return null;

  return (
    <Box>
      <ItemSemantic
        title={translate(otherText('DETERGENT_DOSE_SUGGESTIONS'))}
        description={listedDoses(doses)
          .map(({ kind, score }) => `${detailText(`DOSE_${kind}`)} ${score}/${FULL_DOSE}`)
          .join(' · ')}
        leadingIcon={{ iconMonochromeName: icons[suited.kind] }}
        interactionType="navigation"
        onPress={() => setIsVisible(true)}
        testID="dose-suggestion"
      />
      <BottomSheet.Standard
        isVisible={isVisible}
        title={translate(otherText('DRAWER_AUTODOSE_TITLE'))}
        onClose={() => setIsVisible(false)}
      >
        <DoseSuggection doses={doses} />
      </BottomSheet.Standard>
    </Box>
  );
}
