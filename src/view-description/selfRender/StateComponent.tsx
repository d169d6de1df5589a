import { useState } from 'react';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { PressableState, type StateDescriptions } from './PressableState';
import { showResult } from './showResult';

type Answer = Record<string, unknown>;

interface StateComponentProps {
  extra?: {
    states?: StateDescriptions;
    /** The field of an answer that holds the key of the state. */
    stateField: string;
    /** The states in which a press calls the target. */
    clickableStates?: string[] | null;
    targetApi?: { fullUrl: string; spec?: object; path?: string };
  };
  data?: Answer;
  fetchData: (url: string, body?: object) => Promise<Answer>;
}

const DEFAULT = { stateKey: 'DEFAULT', isClickable: false };

/** Shows the state that the last answer names. A press asks for the next one. */
export function StateComponent({ extra, data, fetchData }: StateComponentProps) {
  const { states, stateField = '', clickableStates, targetApi } = extra ?? {};
  const [state, setState] = useState(DEFAULT);
  const [isLoading, setIsLoading] = useState(false);
  const [followedData, setFollowedData] = useState<Answer>();

  function follow(answer: Answer) {
    const named = answer[stateField];
    setState({
      stateKey: named ? String(named) : DEFAULT.stateKey,
      isClickable: clickableStates?.includes(named as string) ?? false,
    });
  }

  if (data !== followedData) {
    setFollowedData(data);
    if (data && !ZNKUtil.isObjectEmpty(data)) follow(data);
  }

  async function callTarget() {
    if (!targetApi) return;
    setIsLoading(true);
    try {
      const answer = await fetchData(targetApi.fullUrl, targetApi.spec);
      showResult(answer.message as string, String(answer.success) === 'true');
      follow(answer);
    } catch {
      // The state stays, so that the traveller can press again.
    } finally {
      setIsLoading(false);
    }
  }

  return (
    <PressableState
      states={states}
      stateKey={state.stateKey}
      isLoading={isLoading}
      press={state.isClickable ? { deepLink: targetApi?.path, onPress: callTarget } : undefined}
    />
  );
}
