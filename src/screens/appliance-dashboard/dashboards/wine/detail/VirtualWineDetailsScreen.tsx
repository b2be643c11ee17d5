/*
 * Passes the wine from the route's parameters on to `WinePage`.
 */
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { WinePage } from './components/WinePage';

export const VirtualWineDetailsScreen = () => <WinePage item={useKuvRoute<'VirtualWineDetails'>().params.item} />;
