/*
 * Walks through three modals in a row, a question, a loading popup and a thank-you, that share one
 * handler. A single step value decides which is visible, so at most one asks to be shown at a
 * time. Confirming the question starts a pretend request, whose end moves on to the thanks. The
 * modals sit inside a pressable row, and two counters on it show how often the request finished
 * and how often a press reached the row.
 */
import { useState } from 'react';
import { Pressable } from 'react-native';
import { ZNKButton, ZNKText } from '@/kits/znk';
import { HandledModal, ModalHandler } from '@/platform/HandledModal';
import { useOneAtATime } from '@/platform/taps/useOneAtATime';
import { ConfirmationModal } from '@/shared/modals/ConfirmationModal';
import { LoadingPopup } from '@/shared/modals/LoadingPopup';
import { Sample } from '../Sample';
import { sampleTexts } from '../sampleTexts';

const ANSWER_TIME = 1500;

/**
 * Undefined, the initial state, stands for no modal at all.
 */
type Step = 'question' | 'waiting' | 'thanks';

export default function HandledModalSamples() {
  // The initialiser function runs for the first render's state, so the three modals keep sharing
  // the same handler on later renders.
  const [modals] = useState(() => new ModalHandler());
  const [step, setStep] = useState<Step>();
  const [sent, setSent] = useState(0);
  const [rowPresses, setRowPresses] = useState(0);
  const { title, word, line, paragraph } = sampleTexts();

  // Wrapped so that a second press on the confirm button during the wait need not count as a
  // second request.
  const send = useOneAtATime(async () => {
    setStep('waiting');
    await new Promise((resolve) => setTimeout(resolve, ANSWER_TIME));
    // The updater form matters after the wait: the sent value captured before it could be out of
    // date by now.
    setSent((times) => times + 1);
    setStep('thanks');
  });

  return (
    <Sample label="One after the other, opened from a row that can be pressed too">
      <Pressable
        accessibilityRole="none"
        tabIndex={-1}
        onPress={() => setRowPresses((times) => times + 1)}
      >
        <ZNKText>{`Sent: ${sent}. Presses on the row: ${rowPresses}`}</ZNKText>
        <ZNKButton text="Open" onPress={() => setStep('question')} />
        <HandledModal
          Modal={ConfirmationModal}
          handler={modals}
          isVisible={step === 'question'}
          title={title}
          content={<ZNKText>{paragraph}</ZNKText>}
          primaryButtonText={word}
          onPrimaryButtonPress={send}
          onBackButtonPress={() => setStep(undefined)}
          onBackdropPress={() => setStep(undefined)}
        />
        <HandledModal
          Modal={LoadingPopup}
          visibilityPropName="visible"
          handler={modals}
          isVisible={step === 'waiting'}
        />
        <HandledModal
          Modal={ConfirmationModal}
          handler={modals}
          isVisible={step === 'thanks'}
          title={line}
          primaryButtonText={word}
          onPrimaryButtonPress={() => setStep(undefined)}
          onBackButtonPress={() => setStep(undefined)}
        />
      </Pressable>
    </Sample>
  );
}
