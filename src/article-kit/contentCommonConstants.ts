import { StyleSheet } from 'react-native';

export const absoluteFill = StyleSheet.absoluteFill;

/** Where travellers go on from an article. */
export const deepLink = {
  AIRPORT_TRANPORT: 'quorvanta://airport-transport',
  CONNECTIVITY: 'quorvanta://connectivity/international',
} as const;
