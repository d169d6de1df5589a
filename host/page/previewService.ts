const previewHost = /^wss:\/\/preview\.(?:api|staging)\.quorvanta\.com\//;

/** How often the service looks whether the editor has changed something, in milliseconds. */
const INTERVAL = 1000;

/** Shows the descriptions of host/descriptions to the screen that asks for one, anew whenever a file is saved. */
class PreviewSocket {
  onopen?: () => void;
  onmessage?: (event: { data: string }) => void;
  onclose?: () => void;
  private timer?: ReturnType<typeof setInterval>;
  private latest = '';

  constructor() {
    setTimeout(() => this.onopen?.());
  }

  send(message: string) {
    const { id } = JSON.parse(message);
    const look = async () => {
      const file = await fetch(`/host/descriptions/${encodeURIComponent(id)}.json`);
      const text = file.ok ? await file.text() : '[]';
      if (text !== this.latest) this.onmessage?.({ data: text });
      this.latest = text;
    };
    look();
    this.timer = setInterval(look, INTERVAL);
  }

  close() {
    clearInterval(this.timer);
    this.onclose?.();
  }
}

/** Stands in for the service in which editors write; any other socket stays what it is. */
export function standInForPreviewService(): void {
  window.WebSocket = new Proxy(window.WebSocket, {
    construct: (Socket, [address, ...rest]: [string | URL, ...string[]]) =>
      previewHost.test(String(address)) ? new PreviewSocket() : new Socket(address, ...rest),
  });
}
