import { createStandInHost } from '@host/standInHost';

export const host = createStandInHost({ os: 'web' });
