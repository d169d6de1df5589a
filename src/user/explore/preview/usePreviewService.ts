import { useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { appEnvironment } from '@/platform/requests/appEnvironment';
import type { ViewDescriptionNode } from '@/platform/viewDescription/types';
import type { AppendLog } from '@/user/explore/root/LogProvider';

function getAddress(): string {
  const host = appEnvironment.isStaging()
    ? appEnvironment.getStagingURLWithDomain('preview')
    : appEnvironment.getProductionURLWithDomain('preview');
  return `wss://${host}/?platform=${Platform.OS}`;
}

/** The description that an editor is writing, anew after each change, and whether the service has been reached. */
export function usePreviewService(id: string, toolName: string, appendLog: AppendLog) {
  const [isConnected, setIsConnected] = useState(false);
  const [description, setDescription] = useState<ViewDescriptionNode[]>();

  useEffect(() => {
    const socket = new WebSocket(getAddress());
    socket.onopen = () => {
      setIsConnected(true);
      socket.send(JSON.stringify({ id, toolName, event: 'SUBSCRIBE' }));
    };
    socket.onmessage = ({ data }) => {
      try {
        setDescription(JSON.parse(data));
      } catch (error) {
        appendLog('Unreadable description', { message: String(error) }, 'error');
      }
    };
    socket.onclose = () => console.log('WebSocket connection is closed.');
    return () => socket.close();
  }, [id, toolName, appendLog]);

  return { isConnected, description };
}
