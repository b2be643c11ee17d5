/*
 * Groups both components, for use as `Grid.Row` and `Grid.Col`.
 */
import { Col } from './Col';
import { Row } from './Row';

export const Grid = { Row, Col };
