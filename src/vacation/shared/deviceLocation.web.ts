import type { MapPoint } from '@/shared/map/MarkerMapViewProps';

/** Counts from when the visitor has answered the browser's question. */
const TIME_LIMIT = 5000;

export const deviceLocation = {
  getLocation: (): Promise<MapPoint | null> =>
    new Promise((resolve) => {
      const { geolocation } = navigator;
      if (!geolocation) resolve(null);
      geolocation?.getCurrentPosition(
        ({ coords: { latitude, longitude } }) => resolve({ latitude, longitude }),
        () => resolve(null),
        { timeout: TIME_LIMIT },
      );
    }),
};
