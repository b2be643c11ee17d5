/*
 * Shows the dust total with the band it falls into, and explains the bands in a drawer. Total and
 * band are derived anew from the appliance's parameter at each render. Whether the drawer is open
 * is kept in the air scanner slice, so the heading and the drawer both go through `explain`.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { Remark } from '@/_shared/design-system/components/Remark';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { numberOf, numberText } from '@/app/core/units';
import { useParameter } from '@/appliances/hooks/useParameter';
import { AirCard } from '../../air-quality/components/AirCard';
import { BandsDrawer } from '../../air-quality/components/BandsDrawer';
import { Dot } from '../../air-quality/components/Dot';
import { InfoHeading } from '../../air-quality/components/InfoHeading';
import { dustBandOf, dataDustInfoDrawer } from '../model/dustBands';
import { airScannerSlice } from '../state/airScannerSlice';

const { actions, selectors } = airScannerSlice;

/** The amount of dust since the last reset. */
export function DustCard() {
  const dispatch = useAppDispatch();
  const isExplained = useAppSelector(selectors.getModalDustConcentrationOpened);
  const explain = (isOpen: boolean) => dispatch(actions.setModalDustConcentrationOpened(isOpen));
  const total = numberOf(useParameter('dustLevelTotal'));
  // There may be no band. The number's place then remains, while the dot, the title and the remark
  // are left out and the drawer marks nothing.
  const band = dustBandOf(total);
  return (
    <AirCard testID="dust">
      <InfoHeading title={translate('AS.DASHBOARD.DUST')} onPressInfo={() => explain(true)} />
      <Box gap={4}>
        <Box flexDirection="row" alignItems="center" gap={8}>
          <Box flex={1}>
            <Typography variant="title_md" testID="dust-total">
              {numberText(total, 0)}
            </Typography>
          </Box>
          {band && <Dot color={band.color} />}
          {band && <Typography variant="body_md_bold">{translate(band.title)}</Typography>}
        </Box>
        {band && <Remark>{translate(band.description)}</Remark>}
      </Box>
      <BandsDrawer
        isVisible={isExplained}
        texts="AS.DUST_INFO_DRAWER"
        bands={dataDustInfoDrawer}
        markedRange={band?.range}
        onClose={() => explain(false)}
      />
    </AirCard>
  );
}
