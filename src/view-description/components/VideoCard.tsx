import { type ComponentProps, useState } from 'react';
import { R } from '@/kits/znk';
import { ModalWithHeader } from '@/shared/modals/ModalWithHeader';
import EmbeddedVideoPlayer from '../EmbeddedVideoPlayer';
import Video from './Video';

/** Announces a video and plays it on a page of its own. */
export default function VideoCard(props: ComponentProps<typeof Video>) {
  const [playedId, setPlayedId] = useState<string>();
  const isPlaying = playedId !== undefined;
  return (
    <>
      <Video {...props} onPlayRequest={setPlayedId} />
      <ModalWithHeader
        isVisible={isPlaying}
        title={props.title}
        themeColor={R.color.brand}
        onCloseButtonPress={() => setPlayedId(undefined)}
      >
        {isPlaying && <EmbeddedVideoPlayer videoId={playedId} />}
      </ModalWithHeader>
    </>
  );
}
