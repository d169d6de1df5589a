/** The view in which the application plays a video, and which the screens know by its tag. */
export class VideoPlayerElement extends HTMLElement {
  playRepeat(address: string): void {
    const video = Object.assign(document.createElement('video'), {
      src: address,
      loop: true,
      muted: true,
      playsInline: true,
      onloadstart: () => this.dispatchEvent(new Event('VideoStartLoading')),
      onplaying: () => this.dispatchEvent(new Event('VideoReady')),
    });
    video.style.cssText = 'width: 100%; height: 100%; object-fit: cover';
    this.style.cssText = 'display: block; width: 100%; height: 100%';
    this.replaceChildren(video);
    video.play().catch(() => {});
  }

  stop(): void {
    this.replaceChildren();
  }

  /** How it is written among the calls to the application. */
  toJSON(): string {
    return 'video player';
  }
}

customElements.define('video-player', VideoPlayerElement);
