/*
 * Runs the virtual scale in two steps on one screen: counting garments, then a summary of the
 * load. useGarments supplies the list, useLoad derives the load from its counts, and the steppers
 * in GarmentList write new counts to the store, which brings the changed load back here. Which
 * step is shown is local state, so leaving the summary keeps the counts; only a restart resets
 * them.
 */
import { useState } from 'react';
import { useStepBack } from '@/_shared/blocks/draft-page/useLeaveGuard';
import { Box } from '@/_shared/design-system/components/Box';
import { Button } from '@/_shared/design-system/components/button/Button';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useWhen } from '@/app/core/useWhen';
import { mixpanelCtaInteraction } from '@/appliances/analytics/events';
import { MixpanelCtaTypes, MixpanelWidgetTypes } from '@/app/frame/analytics/model/vocabulary';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { hubsSlice } from '../state/hubsSlice';
import { CapacityLine } from './components/CapacityLine';
import { GarmentList } from './components/GarmentList';
import { LoadMonitor } from './components/LoadMonitor';
import { LoadSummary } from './components/LoadSummary';
import { SelectionHeading } from './components/SelectionHeading';
import { useGarments } from './components/useGarments';
import { useLoad } from './components/useLoad';
import { useNumberOfWashingAppliance } from './components/useNumberOfWashingAppliance';
import { capacityOf } from './model/load';
import { scaleSlice } from './state/scaleSlice';

/**
 * Scroll offset above which the heading shrinks and offers the search: 110 still counts as the
 * top, 111 as scrolled.
 */
const SCROLLED_FROM = 110;

export function HubVirtualScaleScreen() {
  const dispatch = useAppDispatch();
  const { garmentList, status, retry } = useGarments();
  const load = useLoad(garmentList);
  const [isSummary, setIsSummary] = useState(false);
  const [isScrolled, setIsScrolled] = useState(false);

  const { applianceNumber, appliancesWash } = useNumberOfWashingAppliance();
  // Only a single machine can set the capacity by itself; with several, the user has to choose
  // one.
  const only = applianceNumber === 1 ? appliancesWash[0] : undefined;
  // Undefined with no machine, with several, or until the programs of the single one are loaded.
  // CapacityLine then offers the choice of a capacity.
  const ownCapacity = useAppSelector(
    (state) => only && capacityOf(appliancesSlice.selectors.getApplianceCommands(state)[only.macAddress]),
  );
  // Passes the single machine's capacity on in grams, the unit in which hubsSlice keeps it.
  // useMaxCapacityVirtualScale reads it from there, so the percentage follows the machine.
  useWhen(ownCapacity, (grams) => dispatch(hubsSlice.actions.setMaxCapacityVirtualScaleWidget(grams)));

  // The two lists have different keys, so the selection list is mounted anew at its top. Without
  // resetting isScrolled, the heading would stay small until the next scroll event.
  const showSelection = () => {
    setIsSummary(false);
    setIsScrolled(false);
  };
  useStepBack(isSummary, showSelection);
  const sumUp = () => {
    // The limit matches loadStatusOf: exactly 100 % is full, not exceeded.
    mixpanelCtaInteraction({
      ctaType: MixpanelCtaTypes.VIRTUAL_SCALE_LOADED,
      unitMeasure: load.unitSymbol,
      exceededValue: load.percentage > 100,
      widgetType: MixpanelWidgetTypes.VIRTUAL_SCALE,
    });
    setIsSummary(true);
  };
  const restart = () => {
    showSelection();
    dispatch(scaleSlice.actions.resetGarmentVirtualScale());
  };

  // The monitor is left out of the summary, where LoadSummary shows the same figures. The back
  // button leaves the summary first and the scale only from the selection.
  const footer = (
    <Box gap={16}>
      {!isSummary && !status && <LoadMonitor {...load} />}
      <Box flexDirection="row" alignItems="center" gap={12}>
        <Button.Icon
          variant="secondary"
          iconMonochromeName="icon.common.arrow-back"
          accessibilityLabel={translate('GLOBALS.GENERAL.BACK')}
          onPress={isSummary ? showSelection : () => NavigationService.resetStart('MyAppliances')}
        />
        <Box flex={1}>
          <Button.Action
            label={translate(isSummary ? 'GLOBALS.GENERAL.RESTART' : 'GLOBALS.GENERAL.LOADED')}
            isDisabled={load.currentLoad === 0}
            disabledReason={translate('HUBS.VIRTUAL_SCALE.NOTHING_COUNTED')}
            onPress={isSummary ? restart : sumUp}
            isFullWidth
            testID="NextBtn"
          />
        </Box>
      </Box>
    </Box>
  );

  // In the summary the steppers still work: a garment whose count drops to 0 leaves the filtered
  // list, and the load shown above it falls accordingly.
  return (
    <PageFrame
      title={translate('HUBS.WIDGET.SMART_VIRTUAL_SCALE_NAME')}
      onBack={null}
      status={status}
      onRetry={retry}
      isScrollable={false}
      buttons={{ children: footer }}
    >
      {isSummary ? <LoadSummary {...load} /> : <SelectionHeading isScrolled={isScrolled} />}
      {isSummary ? (
        <GarmentList key="counted" data={garmentList.filter(({ quantity }) => quantity > 0)} />
      ) : (
        <GarmentList
          data={garmentList}
          ListHeaderComponent={<CapacityLine applianceNumber={applianceNumber} isKnown={!!ownCapacity} />}
          onScroll={({ nativeEvent }) => setIsScrolled(nativeEvent.contentOffset.y > SCROLLED_FROM)}
        />
      )}
    </PageFrame>
  );
}
