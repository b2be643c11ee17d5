/** A parsed message of the broker or the demo. Some categories are handled by other parts of the app. */
export interface MqttEvent {
  /** "STATUS_CHANGE", "CONNECTED" …, or the title of a notification. */
  category?: string;
  data: Record<string, unknown>;
}

/** A received message: its topic and its body. */
export interface MqttMessage {
  currentTopic: string;
  parsedMsg: Record<string, unknown>;
}

/** A message of a demo appliance, in place of one from the broker. */
export interface DemoMessage {
  value: { title: string; data: Record<string, unknown> };
}
