/** What marks the view around a field, for those who drive the screens automatically. */
export const getIdentifier = (id: string) => ({ testID: `field-${id}` });
