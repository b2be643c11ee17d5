/*
 * Registers the root component and, by a bare import, the background tasks.
 */
import { registerRootComponent } from 'expo';
import { App } from './App';
import './backgroundTasks';

registerRootComponent(App);
