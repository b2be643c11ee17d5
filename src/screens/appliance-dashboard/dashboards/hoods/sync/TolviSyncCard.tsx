/*
 * Shows the stage of a hood's pairing as a card, with a head that leads to the pairing page and,
 * once paired, a switch that pauses or resumes it. The stage comes from the store, while a change
 * goes through `useSyncChange`, whose `wish` sets the switch until the response. Messages aren't
 * shown here but raised to the parent.
 */
import { StyleSheet, View } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Item } from '@/_shared/design-system/components/items/Item';
import { Separator } from '@/_shared/design-system/components/items/Separator';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { getApplianceLabel } from '@/appliances/model/applianceNames';
import { getActiveApplianceBrand } from '@/appliances/state/activeAppliance';
import { useOutsideDemo } from '@/appliances/hooks/useOutsideDemo';
import { HoodSync } from '@/generated/icons/kitchen';
import { getTolviSyncNameByBrand } from '../model/getTolviSyncNameByBrand';
import type { HoodToastName } from '../model/hoodToasts';
import { getIsHobCooking, getPairedHob, getSyncStage, type SyncStage } from '../state/hoodSelectors';
import { hoodSlice } from '../state/hoodSlice';
import { useSyncChange } from './useSyncChange';

const { getWatchdog } = hoodSlice.selectors;

/**
 * Each text is given the hob's label as `hob`. A new stage won't compile until it has a subtitle.
 */
const subtitles: Record<SyncStage, string> = {
  off: 'HO.TOLVI_SYNC.CARD_OFF',
  paused: 'HO.TOLVI_SYNC.CARD_PAUSED',
  waiting: 'HO.TOLVI_SYNC.CARD_WAITING',
  following: 'HO.TOLVI_SYNC.CARD_FOLLOWING',
};

interface TolviSyncCardProps {
  macAddress: string;
  /**
   * Asks the parent to show a toast by its name.
   */
  raise: (toast: HoodToastName) => void;
}

/** Opens the page for pairing with a hob, and pauses an existing pairing. */
export function TolviSyncCard({ macAddress, raise }: TolviSyncCardProps) {
  const brand = useAppSelector(getActiveApplianceBrand);
  const stage = useAppSelector(getSyncStage);
  const hob = useAppSelector((state) => getApplianceLabel(getPairedHob(state)));
  const isHobCooking = useAppSelector(getIsHobCooking);
  const watchdog = useAppSelector(getWatchdog);
  const outsideDemo = useOutsideDemo();
  // Runs after a successful save. Resuming while the hob is off is allowed, but brings up a hint.
  // `isHobCooking` has the value from the render in which the switch was pressed.
  const { change, wish, state } = useSyncChange(({ on }) => on && !isHobCooking && raise('showHobNotWorkingToast'));
  const isEnabled = stage === 'waiting' || stage === 'following';
  // The `??` matters here, as a wish of `false` must win over an enabled stage.
  const isOn = wish?.on ?? isEnabled;

  // While the watchdog is on, the page stays closed and a toast says so instead.
  function open() {
    if (watchdog) raise('showWatchdogToast');
    else NavigationService.navigate('TolviSyncScreen');
  }

  // The border and icon follow the stored stage, so they change only when the store does, whereas
  // the switch follows the wish at once. The watchdog blocks switching on but not off. The change
  // carries no `hob`, which makes it pause or resume the pairing instead of creating or deleting
  // it.
  return (
    <View style={[styles.card, isEnabled && styles.enabled]}>
      <CustomPressable onPress={() => outsideDemo(open)} style={styles.head} testID="sync-card">
        <IconMonochrome name={HoodSync} size="md" color={isEnabled ? colors.green3 : undefined} />
        <View style={styles.texts}>
          <Typography variant="body_md_bold">{getTolviSyncNameByBrand(brand)}</Typography>
          <Typography variant="body_sm_regular">{translate(subtitles[stage], { hob })}</Typography>
        </View>
        <IconMonochrome name="icon.common.chevron-right" size="sm" />
      </CustomPressable>
      {stage !== 'off' && (
        <>
          <Separator />
          <Item.Semantic
            title={translate('HO.TOLVI_SYNC.ACTIVATION')}
            interactionType="toggle"
            isSelected={isOn}
            state={state}
            onPress={() => (watchdog && !isOn ? raise('showWatchdogToast') : change({ hood: macAddress, on: !isOn }))}
            testID="sync-activation"
          />
        </>
      )}
    </View>
  );
}

/**
 * The card has a border in either state and `enabled` changes only its colour, so the content
 * doesn't shift.
 */
const styles = StyleSheet.create({
  card: {
    borderRadius: 10,
    borderWidth: 1,
    borderColor: colors.solidWhite,
    backgroundColor: colors.solidWhite,
    overflow: 'hidden',
  },
  enabled: { borderColor: colors.green3 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  texts: { flex: 1, gap: 2 },
});
