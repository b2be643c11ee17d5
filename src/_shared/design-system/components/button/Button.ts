/*
 * Gathers the button components in one object, so that a page imports one name and writes, say,
 * `Button.Icon`.
 */
import { ActionButton } from './ActionButton';
import { FloatingActionButton } from './FloatingActionButton';
import { IconButton } from './IconButton';
import { LinkButton } from './LinkButton';
import { PowerButton } from './PowerButton';

export const Button = {
  Action: ActionButton,
  FloatingAction: FloatingActionButton,
  Icon: IconButton,
  Link: LinkButton,
  Power: PowerButton,
};
