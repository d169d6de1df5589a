/*
 * Draws snackbars directly on the page, without the container that would show and hide them. It
 * covers every variant, an icon as action, and version 1 in three variants.
 */
import { ZNKSnackbar, ZNKSnackbarContainer } from '@/kits/znk';
import { Sample } from '../Sample';
import { sampleTexts } from '../sampleTexts';

/**
 * The variants belong to the container, so both loops take them from there and a new one appears
 * in the first loop by itself.
 */
const { VARIANT } = ZNKSnackbarContainer;

export default function SnackbarSamples() {
  const { word, title, line, paragraph } = sampleTexts();
  return (
    <>
      {Object.values(VARIANT).map((variant) => (
        <Sample key={variant} label={variant}>
          <ZNKSnackbar variant={variant} title={title} message={paragraph} actionText={word} />
        </Sample>
      ))}
      <Sample label="With a close picture and no title">
        <ZNKSnackbar message={line} actionType="icon" />
      </Sample>
      {[VARIANT.POSITIVE, VARIANT.ALERT, VARIANT.WARNING].map((variant) => (
        <Sample key={variant} label={`Version 1, ${variant}`}>
          <ZNKSnackbar version={1} variant={variant} message={line} actionText={word} />
        </Sample>
      ))}
    </>
  );
}
