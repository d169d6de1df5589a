import { useEffect, useState } from 'react';
import { safeAwait } from '@/platform/safeAwait';
import { UserProviderModule } from '@/platform/UserProviderModule';

interface WebSession {
  qvLifetime: string;
  qvSession: string;
}

/** Who is here, as a page of our web site has to be told. Nothing while the host is asked. */
export function useWebSession(isWanted = true): WebSession | undefined {
  const [session, setSession] = useState<WebSession>();
  useEffect(() => {
    if (!isWanted) return;
    let isShown = true;
    safeAwait(UserProviderModule.getQvContextAsync()).then(([context]) => {
      // Without one it is nobody's, or the page would be that of whoever was here before.
      const { qvLifetime, qvSession } = context ?? {};
      if (isShown) setSession({ qvLifetime: qvLifetime ?? '', qvSession: qvSession ?? '' });
    });
    return () => {
      isShown = false;
    };
  }, [isWanted]);
  return session;
}

/** What a `Cookie` header says of a session. */
export const getSessionCookie = ({ qvLifetime, qvSession }: WebSession) =>
  `qvn=${qvLifetime}; qvs=${qvSession}`;
