import { useWindowDimensions } from 'react-native';

/** Of a page's column, with its margins: on a wide window that is less than the window. */
export const useColumnWidth = () => Math.min(useWindowDimensions().width, 640);
