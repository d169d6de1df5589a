import { scriptLiteral } from '@/platform/scriptLiteral';

const PLAYER_API = 'https://www.youtube.com/iframe_api';

/** As the video site's player names them. */
export const PLAYER_SETTINGS = {
  playsinline: 0,
  autoplay: 1,
  controls: 1,
  showinfo: 0,
  rel: 0,
  fs: 0,
  iv_load_policy: 3,
  disablekb: 1,
  modestbranding: 1,
};

/** The page that loads the video site's player and starts it as soon as it is ready. */
export const videoPlayerPage = (videoId: string) => `<!doctype html>
<html>
<head>
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>
html, body { height: 100%; margin: 0; padding: 0; background: #000; }
#player { position: absolute; top: 0; left: 0; width: 100%; height: 100%; }
</style>
</head>
<body>
<div id="player"></div>
<script>
var api = document.createElement('script');
api.src = ${scriptLiteral(PLAYER_API)};
var first = document.getElementsByTagName('script')[0];
first.parentNode.insertBefore(api, first);
function onYouTubeIframeAPIReady() {
  new YT.Player('player', {
    width: '100%',
    height: '100%',
    videoId: ${scriptLiteral(String(videoId ?? ''))},
    playerVars: ${scriptLiteral(PLAYER_SETTINGS)},
    events: { onReady: function (event) { event.target.playVideo(); } }
  });
}
</script>
</body>
</html>`;
