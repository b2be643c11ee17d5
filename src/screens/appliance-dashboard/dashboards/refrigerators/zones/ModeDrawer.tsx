/*
 * Lets the user pick a mode in a sheet and hands the whole entry to onConfirm. The choice is local
 * until it's confirmed. For the TarNix room a help button swaps the selection for a sheet of
 * explanations, and closing that one leads back to the selection.
 */
import { useState } from 'react';
import type { DrawerProps } from '@/_shared/blocks/option-drawer/OptionDrawer';
import { Box } from '@/_shared/design-system/components/Box';
import { Button } from '@/_shared/design-system/components/button/Button';
import { ItemCore } from '@/_shared/design-system/components/lists/ItemCore';
import { BottomSheet } from '@/_shared/design-system/components/sheet/BottomSheet';
import { translate } from '@/app/core/translate';
import { DrawerContentsInfoRef } from '../model/RefrigeratorCommandType';
import type { ModeEntry } from '../model/zoneModes';
import { getModeIcon } from './getModeIcon';
import { ModeContainer } from './ModeContainer';
import { explanationsOf, type OpenDrawer } from './model/drawerTexts';
import { useRefrigeratorStatus } from './useRefrigeratorStatus';
import { useTarNixModes } from './useTarNixModes';

/** Selects a zone's mode. For a TarNix room it can also show explanations of the modes. */
export function ModeDrawer({ zone, type, onConfirm, ...sheet }: DrawerProps<ModeEntry> & OpenDrawer) {
  const status = useRefrigeratorStatus();
  const { modes, selectedMode } = useTarNixModes(zone, type);
  // Until one is chosen it's the active one, also if somebody else sets another meanwhile.
  const [targetMode = selectedMode, setTargetMode] = useState<string>();
  // While this is set, the explanations replace the selection. The chosen mode lives in this
  // component too, so it survives the detour.
  const [view, setView] = useState<DrawerContentsInfoRef>();

  // Empty for other zones, which also hides the help button.
  const explanations = zone === status.vtRoomTarNix ? explanationsOf(status, modes) : [];
  // Undefined if nothing is chosen, or if the active mode isn't among the modes offered. In both
  // cases there is nothing to confirm.
  const target = modes.find(({ commandType }) => commandType === targetMode);
  const help = explanations.length > 0 && (
    <Button.Icon
      iconMonochromeName="icon.cross.help"
      accessibilityLabel={translate('REF.MODE_INFO.TITLE')}
      onPress={() => setView(DrawerContentsInfoRef.INFO_MODE)}
      testID="mode-help"
    />
  );
  // There are two reasons for a disabled button: modes are listed but none of them is the target,
  // or the list is empty and choosing is impossible.
  const confirm = {
    label: translate('GLOBALS.GENERAL.CONFIRM'),
    isDisabled: !target,
    disabledReason: translate(modes.length > 0 ? 'BLOCKS.DRAWER.CHOOSE_FIRST' : 'REF.ZONE_DRAWER.NOT_DESCRIBED'),
    testID: 'confirm-option',
    onPress() {
      // The button can still be pressed while the drawer slides out.
      if (!sheet.isVisible || !target) return;
      // The parent hides the sheet before the mode is handed over, so a further press finds
      // isVisible false and sends nothing more.
      sheet.onClose();
      onConfirm(target);
    },
  };

  // Must come after all the hooks, as React needs the same hooks in each render.
  if (view) {
    return (
      <BottomSheet.Standard
        isVisible={sheet.isVisible}
        title={translate('REF.MODE_INFO.TITLE')}
        onClose={() => setView(undefined)}
      >
        {explanations.map((entry) => (
          <Box key={entry.option} flexDirection="row" gap={12}>
            {getModeIcon(entry.option)}
            <Box flex={1}>
              <ItemCore
                title={translate(entry.title)}
                description={translate(entry.description) || translate(entry.title)}
              />
            </Box>
          </Box>
        ))}
      </BottomSheet.Standard>
    );
  }
  return (
    <BottomSheet.Standard {...sheet} headerAction={help} primaryButton={confirm}>
      <ModeContainer modes={modes} value={targetMode} onChange={setTargetMode} />
    </BottomSheet.Standard>
  );
}
