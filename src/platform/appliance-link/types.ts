export interface LinkRequest {
  /** With its query, which may hold a password: never log it. */
  path: string;
  /** Base64. With a body it's a POST, else a GET. */
  body?: string;
  /** The timeout without any data from the appliance. */
  timeoutMs: number;
}

export interface LinkAnswer {
  status: number;
  data: string;
}

/** HTTPS to the appliance whose access point the phone has joined. No other host can be reached with it. */
export interface ApplianceLink {
  /** Resolves with the response, whatever its status. */
  request(request: LinkRequest): Promise<LinkAnswer>;
}
