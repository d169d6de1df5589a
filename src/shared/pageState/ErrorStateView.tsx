import type { ReactElement } from 'react';
import { Image, StyleSheet } from 'react-native';
import { NoConnectionPicture } from '@/kits/common/pictures/NoConnectionPicture';
import { ServerErrorPicture } from '@/kits/common/pictures/ServerErrorPicture';
import { appResources } from '@/kits/znk/theme/appResources';
import ilMaintenaceMode from '@/shared/res/images/ilMaintenaceMode.png';
import { httpErrorCodes } from '@/shared/services/httpErrorCodes';
import { MaintenanceLayout, type MaintenanceTexts } from './MaintenanceLayout';

export interface ErrorStateViewProps extends MaintenanceTexts {
  /** One of `httpErrorCodes`; chooses the picture. */
  type?: number;
}

/** Covers a screen that has failed, with a picture of the failure. */
export function ErrorStateView({ type, ...texts }: ErrorStateViewProps) {
  return <MaintenanceLayout {...texts} picture={pictures[type ?? 0] ?? serverError} />;
}

const styles = StyleSheet.create({ bitmap: { width: 96, height: 96 } });

const { uiDarkSecondary } = appResources.color;
const colors = { accentColor: uiDarkSecondary, fillColor: uiDarkSecondary };

const serverError = <ServerErrorPicture {...colors} />;
const pictures: Record<number, ReactElement | undefined> = {
  [httpErrorCodes.HTTP_NO_INTERNET_CONNECTION]: <NoConnectionPicture {...colors} />,
  [httpErrorCodes.HTTP_ERROR_SERVICE_UNAVAILABLE]: (
    <Image source={ilMaintenaceMode} resizeMode="contain" style={styles.bitmap} />
  ),
};
