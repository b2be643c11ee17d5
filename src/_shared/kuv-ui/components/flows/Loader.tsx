/*
 * Shows a loading container without children, active unless isLoading is false, and hands size and
 * style on unchanged.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { LoaderContainer } from '../loader/LoaderContainer';

interface LoaderProps {
  isLoading?: boolean;
  size?: 'small' | 'large';
  style?: StyleProp<ViewStyle>;
}

/** An inline loading indicator. */
export const Loader = ({ isLoading = true, ...look }: LoaderProps) => <LoaderContainer {...look} loading={isLoading} />;
