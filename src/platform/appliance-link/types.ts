export interface LinkRequest {
  /** With its query, which may hold a password: never log it. */
  path: string;
  /** Base64. With a body it's a POST, else a GET. */
  body?: string;
  /** For how long the appliance may stay silent. */
  timeoutMs: number;
}

export interface LinkAnswer {
  status: number;
  data: string;
}

/** HTTPS to the appliance whose access point the phone has joined. There is no way to name another host. */
export interface ApplianceLink {
  /** Gives the answer, whatever its status. */
  request(request: LinkRequest): Promise<LinkAnswer>;
}
