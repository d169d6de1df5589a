import { useEffect, useState } from 'react';
import { findHomeCountry } from '@/insurance/shared/findHomeCountry';

/** How phone numbers of the customer's country begin, such as "+62 ". Empty as long as that isn't known. */
export function useDialingPrefix(): string {
  const [prefix, setPrefix] = useState('');
  useEffect(() => {
    findHomeCountry().then(
      (home) => home && setPrefix(`+${home.telPref} `),
      () => {},
    );
  }, []);
  return prefix;
}
