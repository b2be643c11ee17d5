import type { StyleProp, ViewStyle } from 'react-native';
import { LoaderContainer } from '../loader/LoaderContainer';

interface LoaderProps {
  isLoading?: boolean;
  size?: 'small' | 'large';
  style?: StyleProp<ViewStyle>;
}

/** Shows in a page that something is on its way. */
export const Loader = ({ isLoading = true, ...look }: LoaderProps) => <LoaderContainer {...look} loading={isLoading} />;
