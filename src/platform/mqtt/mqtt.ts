// First: the library looks for these while it loads.
import './phoneGlobals';

export { connect } from 'mqtt';
