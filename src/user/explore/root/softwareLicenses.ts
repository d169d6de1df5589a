import { hostModule } from '@/platform/hostModules';
import { isAndroid } from '@/platform/operatingSystem';

/** The licence under which the application uses somebody else's package. */
export interface SoftwareLicenseEntry {
  /** The package's name. */
  key: string;
  url?: string;
  data: string;
}

/** What the application itself uses, and what its screens do. */
const getFileNames = () =>
  isAndroid()
    ? ['license_android.bin', 'license_react_native.bin']
    : ['ios-software-license.json', 'react-native-software-license.json'];

async function readList(fileName: string): Promise<SoftwareLicenseEntry[]> {
  const { output } = await hostModule('QVNFileReader').readFile(fileName, true);
  return JSON.parse(output);
}

/** The licences of all packages, which come with the application. */
export async function readSoftwareLicenses(): Promise<SoftwareLicenseEntry[]> {
  return (await Promise.all(getFileNames().map(readList))).flat();
}
