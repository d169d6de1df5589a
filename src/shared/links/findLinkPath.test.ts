import { findLinkPath } from './findLinkPath';

test.each(['quorvanta://', 'https://www.quorvanta.com/en-id/', 'https://quorvanta.com/'])(
  'a path behind %s is whole, with whatever its makers left unescaped',
  (start) => {
    const path = `contactus/cssurvey?url=${encodeURIComponent("https://a.co/?of=O'Neil (2)!*")}&t=7`;
    expect(findLinkPath(start + path)).toBe(path);
    expect(findLinkPath(`${start + path} and more`)).toBe(path);
  },
);
