import Geolocation from '@react-native-community/geolocation';
// biome-ignore lint/correctness/useReactNativePlatformComponents: only the requests of Android call it.
import { PermissionsAndroid } from 'react-native';
import { isAndroid, isiOS } from '@/platform/operatingSystem';
import type { MapPoint } from '@/shared/map/MarkerMapViewProps';

/** A phone may look for its place for minutes, below ground for ever. */
const TIME_LIMIT = 5000;

/** An iPhone tells of its owner's first answer only; later it says with each position whether it may. */
let isAnswered: Promise<void> | undefined;

const askOnIphone = () => {
  isAnswered ??= new Promise((resolve) => {
    Geolocation.requestAuthorization(resolve, () => resolve());
  });
  return isAnswered;
};

async function isAllowed(): Promise<boolean> {
  if (isAndroid()) {
    const { PERMISSIONS, RESULTS } = PermissionsAndroid;
    const answer = await PermissionsAndroid.request(PERMISSIONS.ACCESS_FINE_LOCATION);
    return answer === RESULTS.GRANTED;
  }
  await askOnIphone();
  return true;
}

const findPosition = () =>
  new Promise<MapPoint | null>((resolve) => {
    const giveUp = () => resolve(null);
    setTimeout(giveUp, TIME_LIMIT);
    Geolocation.getCurrentPosition(
      ({ coords: { latitude, longitude } }) => resolve({ latitude, longitude }),
      giveUp,
      { enableHighAccuracy: isiOS(), timeout: TIME_LIMIT },
    );
  });

export const deviceLocation = {
  /** Where the phone is; nothing where it may not or can't tell. Waits for whoever is asked, then 5 s at most. */
  async getLocation(): Promise<MapPoint | null> {
    try {
      return (await isAllowed()) ? await findPosition() : null;
    } catch {
      return null;
    }
  },
};
