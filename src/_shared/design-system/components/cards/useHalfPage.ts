import { useWindowDimensions } from 'react-native';
import { useDesignSystem } from '../DesignSystemProvider';

/** The width at which two cards fit side by side. */
export function useHalfPage() {
  const margin = useDesignSystem().semanticTkn.grid.kuv_sem_grid_columns_margin;
  return (useWindowDimensions().width - 3 * margin) / 2;
}
