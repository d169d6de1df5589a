import { useEffect, useState } from 'react';
import { getText } from '@/localisation/i18nFacade';
import type { UserSignIn } from '@/platform/modules/QVNUserProvider';
import { UserProviderModule } from '@/platform/UserProviderModule';
import { UserAvatar } from './UserAvatar';
import { UserInfoRow } from './UserInfoRow';

/** How the customer has logged in, where that says something to them. */
function getLoginText({ loginMethod, username }: UserSignIn): string | undefined {
  const { GOOGLE, FACEBOOK, EMAIL, PHONE } = UserProviderModule.USER_AUTH_TYPE;
  const methodTexts = new Map([
    [GOOGLE, getText('trip_booking_form_text_google')],
    [FACEBOOK, getText('trip_booking_form_text_facebook')],
    [EMAIL, username],
    [PHONE, username],
  ]);
  const text = methodTexts.get(loginMethod ?? '');
  return text && getText('trip_booking_form_logged_in_via_login_method', { loginMethod: text });
}

/** Says who is logged in. */
export function LoggedInUserCard() {
  /** Null when the host can't tell. */
  const [userSignIn, setUserSignIn] = useState<UserSignIn | null>();
  const [profilePicture, setProfilePicture] = useState<string>();

  useEffect(() => {
    async function read() {
      const user = await UserProviderModule.getUserSignIn();
      setUserSignIn(user);
      const picture = user.imageUrl || (await UserProviderModule.getProfilePicture());
      if (picture) setProfilePicture(picture);
    }
    // Who it is may stay untold: the form works without it.
    read().catch(() => setUserSignIn((user) => user ?? null));
  }, []);

  if (userSignIn === null) return null;
  // The band is there at once: nothing below it moves when the answer comes.
  if (!userSignIn) return <UserInfoRow title="" />;
  const { name } = userSignIn;
  return (
    <UserInfoRow
      leftIcon={
        <UserAvatar
          name={name}
          picture={profilePicture}
          onError={() => setProfilePicture(undefined)}
        />
      }
      title={
        name
          ? getText('trip_booking_form_logged_in_with_name', { name })
          : getText('trip_booking_form_logged_in_without_name')
      }
      subtitle={getLoginText(userSignIn)}
    />
  );
}
