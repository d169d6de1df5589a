import {
  skipToken,
  useIsMutating,
  useMutation,
  useQuery,
  useQueryClient,
} from '@tanstack/react-query';
import { useEffect } from 'react';
import { ZNKSnackbarContainer } from '@/kits/znk';
import { getText } from '@/localisation/i18nFacade';
import { deepLinkOpener } from '@/platform/deepLinkOpener';
import { useOpeningPress } from '@/platform/taps/useOpeningPress';
import { getRefusalText } from '@/shared/services/getRefusalText';
import type { OnPersonPressed } from '../components/FeedListTop';
import { followUser, type RecommendedUser, unfollowUser } from '../exploreFeedApi';

const requests = { follow: followUser, unfollow: unfollowUser };
const FOLLOWS = 'explore-follow';

/** A card of somebody who is recommended. */
export interface RecommendedUserCardProps extends RecommendedUser {
  isLoggedIn: boolean;
  onProfileClick?: OnPersonPressed;
  onFollowClick?: OnPersonPressed;
}

interface FollowUserOptions extends RecommendedUserCardProps {
  /** Where in explore the person stands, for the tracking. */
  activeTab: string;
}

/** Forgets who is followed when somebody logs out: the next one on this phone may follow others. */
export function useForgottenFollows(isLoggedIn: boolean): void {
  const client = useQueryClient();
  useEffect(() => {
    if (!isLoggedIn) client.setQueriesData({ queryKey: [FOLLOWS] }, false);
  }, [client, isLoggedIn]);
}

/**
 * What can be done with a person: open the profile, follow, and follow no more. Who is followed is remembered for as
 * long as the root is open, also while the person is out of sight.
 */
export function useFollowUser({
  username,
  profileLink,
  isLoggedIn,
  activeTab,
  onProfileClick,
  onFollowClick,
}: FollowUserOptions) {
  const client = useQueryClient();
  const key = [FOLLOWS, username];
  const { data: isFollowed = false } = useQuery<boolean>({
    queryKey: key,
    queryFn: skipToken,
    gcTime: Number.POSITIVE_INFINITY,
  });
  const isLoading = useIsMutating({ mutationKey: key }) > 0;
  const { mutate } = useMutation({
    mutationKey: key,
    mutationFn: (action: keyof typeof requests) => requests[action]({ username }),
    onSuccess(answer, action) {
      const isDone = answer?.status === 'SUCCESS';
      if (isDone) client.setQueryData(key, action === 'follow');
      const message = isDone
        ? answer.message
        : getRefusalText(answer, 'general_error_internal_server_error');
      if (!message) return;
      ZNKSnackbarContainer.show({
        message,
        variant: isDone ? 'POSITIVE' : 'ALERT',
        position: 'bottom',
        duration: 3000,
      });
    },
  });

  const handlePress = useOpeningPress(() => {
    deepLinkOpener.openURL(profileLink && `quorvanta:/${profileLink}`);
    onProfileClick?.(activeTab, { username });
  });

  const handlePressFollow = () => {
    if (!isLoggedIn) {
      deepLinkOpener.openURL('quorvanta://login');
      return;
    }
    if (client.isMutating({ mutationKey: key }) > 0) return;
    const action = isFollowed ? 'unfollow' : 'follow';
    mutate(action);
    onFollowClick?.(activeTab, { username, action });
  };

  const followLabel = getText(
    isFollowed ? 'explore_feed_following_button_text' : 'explore_feed_follow_button_text',
  );
  return { isFollowed, isLoading, followLabel, handlePress, handlePressFollow };
}
