import { sample } from '@host/sample';
import type { NewsletterSubscribeResult } from '@/user/explore/article/articleFeed';

interface Subscribe {
  data: { email: string; origin: string };
  answer: NewsletterSubscribeResult;
}

interface Subscribers {
  subscribers: string[];
}

/** Whoever gave an address hears of it at the second time. One has been on the list for long. */
export default sample<Subscribe, Subscribers>(({ data, memory }) => {
  const { subscribers = ['ayu@example.com'] } = memory;
  const email = data.email.toLowerCase();
  if (subscribers.includes(email)) return { status: 'ALREADY_SUBSCRIBED' };
  memory.subscribers = [...subscribers, email];
  return { status: 'INVITATION_SENT' };
});
