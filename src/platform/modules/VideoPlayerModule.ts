/** Plays videos in the host's native views "VideoPlayer", each known by its tag. */
export interface VideoPlayerModule {
  /** From the beginning, and again whenever it has ended. */
  playRepeat(viewTag: number | null, url: string): void;
  stop(viewTag: number | null): void;
}
