// Has to be the first import: the library reads these globals while it's evaluated.
import './phoneGlobals';

export { connect } from 'mqtt';
