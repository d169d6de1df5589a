/** What the application knows of who is logged in. */
export interface Account {
  profileId: string;
  name: string;
  username: string;
}

const firstNames = [
  'Ayu',
  'Rizky',
  'Mei Ling',
  'Somchai',
  'Linh',
  'Haruto',
  'Ji-woo',
  'Daniel',
  'Siti',
  'Minh',
];
const lastNames = [
  'Lestari',
  'Pratama',
  'Tan',
  'Srisuk',
  'Nguyen',
  'Sato',
  'Kim',
  'Wijaya',
  'Hartono',
  'Tran',
];

/** The account of the customer at this place in the page's list. The first 100 have a name of their own. */
export function accountAt(place: number): Account {
  const row = Math.floor(place / firstNames.length);
  const name = `${firstNames[place % firstNames.length]} ${lastNames[(place + row) % lastNames.length]}`;
  return {
    profileId: String(48210377 + place),
    name,
    username: `${name.toLowerCase().replaceAll(' ', '.')}@example.com`,
  };
}
