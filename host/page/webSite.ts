const sitePage = /^https:\/\/(?:www|m|survey)\.quorvanta\.com(\/[^?#]*)/;

/** Stands in for the product's web site, whose pages some screens show in a frame. */
export function standInForWebSite(): void {
  const showPages = () => {
    for (const frame of document.querySelectorAll<HTMLIFrameElement>('iframe:not([srcdoc])')) {
      const path = sitePage.exec(frame.src)?.[1];
      if (path) frame.srcdoc = describePage(path);
    }
  };
  new MutationObserver(showPages).observe(document.body, {
    subtree: true,
    childList: true,
    attributeFilter: ['src'],
  });
}

/** Parts of an address hold none of the signs that markup is made of. */
const describePage = (path: string) =>
  `<body style="margin: 0; font: 16px/1.5 sans-serif; color: #03121a">
    <img src="/host/pictures/city.jpg" alt="" style="width: 100%">
    <div style="padding: 16px">
      <h1 style="font-size: 20px">A page of the web site</h1>
      <p style="overflow-wrap: anywhere">The application would show quorvanta.com${path} here.</p>
    </div>`;
