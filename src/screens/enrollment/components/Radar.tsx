import { Box } from '@/_shared/design-system/components/Box';
import type { RadarType } from '@/_shared/kuv-ui/components/search/model/RadarType';
import { SearchRadar } from '@/_shared/kuv-ui/components/search/SearchRadar';
import { AppliancePicture } from './AppliancePicture';

/** The animation for the search for the appliance. */
export const Radar = ({ status }: { status: RadarType }) => (
  <Box flexGrow={1} justifyContent="center">
    <SearchRadar status={status} svgComponent={<AppliancePicture size={80} />} />
  </Box>
);
