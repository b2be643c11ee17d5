import { defineSlice, request } from '@/app/core/defineSlice';
import type { MqttEvent } from '../model/MqttEvent';

export const MQTT_STATE_KEY = 'mqtt';
/** Starts the live connection, and passes its events on to other parts of the app. */
export const mqttSlice = defineSlice({
  name: MQTT_STATE_KEY,
  initialState: {},
  reducers: {
    mqttInit: request<unknown>(),
    /**
     * A camera's picture or result, a notification, a program's start or end. The features handle these events in their
     * own epics.
     */
    mqttEventReceived: request<MqttEvent>(),
  },
});

export const { mqttInit, mqttEventReceived } = mqttSlice.actions;
