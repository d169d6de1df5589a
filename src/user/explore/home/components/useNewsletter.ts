import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { LogEventName } from '@/article-kit/explorePageTracking';
import { validators } from '@/form-kit/validators';
import { useOneAtATime } from '@/platform/taps/useOneAtATime';
import type { AppDispatch } from '@/shared/store/createAppStore';
import { subscribeNewsletter } from '@/user/explore/article/articleActions';
import type { TrackEvent } from './trackEvent';

/** The texts that answer a reader, by their keys in the content resource. */
type NewsletterMessage =
  'emptyEmail' | 'invalidEmailMessage' | 'successMessage' | 'alreadySubscribed' | 'errorMessage';

/** What the box for the newsletter holds, and what its button does. */
export function useNewsletter(onTrack: TrackEvent) {
  const dispatch = useDispatch<AppDispatch>();
  const [email, setEmail] = useState('');
  const [message, setMessage] = useState<NewsletterMessage>();
  const [isLoading, setIsLoading] = useState(false);

  function tell(next: NewsletterMessage, result: string) {
    setMessage(next);
    onTrack({
      eventName: LogEventName.EXPLORE_CLICK_CONTENT,
      eventItem: 'CLICK_SUBSCRIBE',
      result,
    });
  }

  async function requestNewsletter(): Promise<string> {
    try {
      return (await dispatch(subscribeNewsletter(email))).status;
    } catch {
      return '';
    }
  }

  const subscribe = useOneAtATime(async () => {
    setMessage(undefined);
    if (!email) return tell('emptyEmail', 'FAILED_INVALID');
    if (validators.email(email)) return tell('invalidEmailMessage', 'FAILED_INVALID');

    setIsLoading(true);
    const status = await requestNewsletter();
    setIsLoading(false);
    if (status === 'ALREADY_SUBSCRIBED') return tell('alreadySubscribed', status);
    if (status !== 'INVITATION_SENT') return tell('errorMessage', 'FAILED_SUBSCRIBED');
    // What was typed meanwhile stays.
    setEmail((current) => (current === email ? '' : current));
    return tell('successMessage', status);
  });

  const changeEmail = (text: string) => {
    setEmail(text);
    setMessage(undefined);
  };

  return { email, message, isLoading, changeEmail, subscribe };
}
