/** What a message of the broker, or of the demo, comes down to. Other parts of the app answer some categories. */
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

/** What a demo appliance says in place of a broker. */
export interface DemoMessage {
  value: { title: string; data: Record<string, unknown> };
}
