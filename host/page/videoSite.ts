/** The films that the video site has here, each beside its picture in host/pictures. */
const films = ['temple', 'bay', 'city'];

const fileOf = (id: string, ending: string) =>
  `/host/pictures/${films.includes(id) ? id : films[0]}.${ending}`;

const thumbnail = /https:\/\/img\.youtube\.com\/vi\/([^/]+)\/\w+\.jpg/;
const player = /^https:\/\/www\.youtube\.com\/embed\/([^?]+)/;

const withOwnThumbnail = (text: string) =>
  text.replace(thumbnail, (_, id: string) => fileOf(id, 'jpg'));

/**
 * Stands in for the outside video site, whose pictures and player the screens show: a film's id is its name in
 * host/pictures.
 */
export function standInForVideoSite(): void {
  const source = Object.getOwnPropertyDescriptor(HTMLImageElement.prototype, 'src');
  Object.defineProperty(HTMLImageElement.prototype, 'src', {
    ...source,
    set(address: string) {
      source?.set?.call(this, withOwnThumbnail(address));
    },
  });

  const showFilms = () => {
    for (const element of document.querySelectorAll<HTMLElement>('[style*="img.youtube.com"]')) {
      element.style.backgroundImage = withOwnThumbnail(element.style.backgroundImage);
    }
    for (const frame of document.querySelectorAll<HTMLIFrameElement>('iframe:not([srcdoc])')) {
      const id = player.exec(frame.src)?.[1];
      if (id) frame.srcdoc = playerPage(fileOf(id, 'webm'));
    }
  };
  new MutationObserver(showFilms).observe(document.body, {
    subtree: true,
    childList: true,
    attributeFilter: ['style', 'src'],
  });
}

const playerPage = (film: string) =>
  `<body style="margin: 0; background: #000">
    <video src="${film}" autoplay muted controls style="width: 100%; height: 100vh"></video>`;
